import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import type { Credentials } from '@/platform/storage/credentialStore';
import { logEvent } from '@/shared/analytics/analytics';
import { dateTimeFormats } from '@/shared/dates/dates';
import { statusOf } from '@/shared/errors';
import { PopupModal } from '@/shared/overlays';
import {
  updateRequestFrequency,
  updateTransferFrequency,
} from '@/shared/storage/frequentBeneficiaries';
import { toTitleWords } from '@/shared/texts/strings';
import type { PaymentReceipt } from '@/shared/types/receipts';
import { getFinacleAccounts } from '@/state/actions/accounts/getAccounts';
import { checkForUpdates } from '@/state/actions/configuration/checkForUpdates';
import { checkFeature } from '@/state/actions/configuration/features';
import { setBiometryAuthenticationStatus } from '@/state/actions/global/global';
import { quickSendLogin } from '@/state/actions/quickSend/quickSendLogin';
import { sendQuickRequestPushNotification } from '@/state/actions/quickSend/sendQuickRequestPushNotification';
import { initiateTransfer } from '@/state/actions/transfers/initiateTransfer';
import type { AppState } from '@/state/rootReducer';
import { selectSavingsCheckings } from '@/state/selectors/accounts';
import { selectBankTimeNow } from '@/state/selectors/currentDate';
import type { Thunk } from '@/state/thunk';
import { quickActions } from '../quickActions';
import { askForCredentials } from '../verification/askForCredentials';
import { selectLoginError } from '../verification/selectLoginError';
import { findSensorCredentials, passSensor } from '../verification/sensor';
import type { QuickDraft } from './draft';

type Confirmation = { readonly credentials: Credentials; readonly isBySensor: boolean };

/** Has the customer say who they are, by the phone's sensor or by password. */
export const confirmQuickAction =
  ({ quickAction }: QuickDraft, lastUsername?: string): Thunk<Promise<Confirmation | undefined>> =>
  async (dispatch, getState) => {
    const { feature, unavailable, event } = quickActions[quickAction];
    dismissKeyboard();
    if (!(await dispatch(checkFeature(feature)))) return void PopupModal.show(unavailable);
    logEvent(event);

    const kept = await findSensorCredentials(getState());
    if (kept) {
      return (await dispatch(passSensor())) ? { credentials: kept, isBySensor: true } : undefined;
    }
    const answer = await askForCredentials('verify', {
      knownUsername: lastUsername ?? getState().saveUsername.username,
      error: selectLoginError(getState()),
    });
    return answer.button === 'yes' ? { credentials: answer.fields, isBySensor: false } : undefined;
  };

/** Opens the session in which the money is sent or asked for. Every failure is told. */
export const logInForQuickAction =
  ({ quickAction }: QuickDraft, confirmation: Confirmation): Thunk<Promise<boolean>> =>
  async dispatch => {
    const { credentials, isBySensor } = confirmation;
    if (isBySensor && !(await dispatch(checkForUpdates({ isSilent: true })))) return false;
    logEvent('Quick_Send_Authenticate_With_Credentials');
    if (isBySensor) logEvent('Quick_Send_Authenticate_With_Biometrics');
    if (quickAction === 'QUICK_REQUEST') logEvent('Quick_Request_Initiated');

    const outcome = await dispatch(quickSendLogin(credentials));
    const isRefused =
      !outcome.ok && outcome.reason === 'failed' && statusOf(outcome.error) === '401';
    // The sensor would send the same password until the lock-out, so the next one is typed.
    if (isBySensor && isRefused) dispatch(setBiometryAuthenticationStatus(false));
    return outcome.ok;
  };

type Submission = (draft: QuickDraft) => Thunk<Promise<PaymentReceipt | undefined>>;

/** Answers with the receipt once the bank has confirmed; everything else has been told. */
export const submitQuickAction: Submission = draft =>
  draft.quickAction === 'QUICK_SEND' ? sendMoney(draft) : requestMoney(draft);

const sendMoney: Submission = draft => async (dispatch, getState) => {
  const { source, recipient, amount, remarks } = draft;
  // Should the outcome be uncertain, the customer is offered a look at the account.
  if (selectSavingsCheckings(getState()).length === 0) void dispatch(getFinacleAccounts());

  const transfer = {
    fromAccountNumber: source.accountNumber,
    destination: recipient.id,
    destinationType: 'INTERNAL_OTHER',
    amount,
    transferCurrency: source.currency,
    remarks,
    effectiveDate: selectBankTimeNow(getState(), dateTimeFormats.date.transfer) ?? '',
  } as const;
  const outcome = await dispatch(initiateTransfer(transfer, { isQuickSend: true }));
  if (outcome.status !== 'done') return undefined;

  void updateTransferFrequency(transfer.destinationType, recipient);
  return { ...writeReceipt(getState(), draft), transactionId: outcome.transactionId };
};

const requestMoney: Submission = draft => async (dispatch, getState) => {
  const { source, recipient, amount, remarks } = draft;
  void updateRequestFrequency(recipient);
  const isSent = await dispatch(
    sendQuickRequestPushNotification({
      amount,
      beneficiaryAccountNumber: recipient.beneficiaryAccount,
      remark: remarks,
      senderAccountNumber: source.accountNumber,
    }),
  );
  return isSent ? writeReceipt(getState(), draft) : undefined;
};

function writeReceipt(state: AppState, draft: QuickDraft): PaymentReceipt {
  const { source, recipient, amount, remarks } = draft;
  return {
    status: 'Success',
    amount,
    currency: source.currency,
    source: { accountName: toTitleWords(source.accountName), accountNumber: source.accountNumber },
    destination: {
      accountName: toTitleWords(recipient.beneficiaryName),
      accountNumber: recipient.beneficiaryAccount,
    },
    remarks,
    transactionDate: selectBankTimeNow(state),
  };
}
