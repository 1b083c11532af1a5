import { logEvent } from '@/shared/analytics/analytics';
import { statusOf } from '@/shared/errors';
import { PopupSnackbar } from '@/shared/overlays';
import { getValueFromBillPayeeAccount, isTopUpMerchant } from '@/shared/products/payees';
import { toastMessages } from '@/shared/texts/texts';
import type { BillPayeeChanges, NewBillPayee } from '@/shared/types/payments';
import { actionTypes } from '../../actionTypes';
import type { AppState } from '../../rootReducer';
import type { Thunk } from '../../thunk';
import { changeAtBank } from '../changeAtBank';
import type { Outcome } from '../request';
import { getBillPayeesQuietly } from './billPayee';

const { Add, UPDATE, Delete } = actionTypes.Payees;
const { billPayeeAdded, mobileTopUpRecipientAdded } = toastMessages.successMessages;

const rejections = ['400', '404', '409'];

/** As the bank lists the number of a card. */
const masked = (value: string) => value.replace(/^(\d{6})\d{6}(\d{4})$/, '$1******$2');

const isListed = ({ billPayee }: AppState, wanted: NewBillPayee) =>
  billPayee.billPayeeAccounts.some(
    payee =>
      payee.bnfId === wanted.merchantId &&
      payee.payeeNickname === wanted.payeeNickname &&
      wanted.merchantFieldMappings.every(({ merchantFieldId, merchantFieldValue: value }) =>
        [value, masked(value)].includes(getValueFromBillPayeeAccount(payee, merchantFieldId) ?? ''),
      ),
  );

const sendNewPayee = changeAtBank(Add, (api, payee: NewBillPayee) => api.addBillPayee(payee), {
  reload: getBillPayeesQuietly,
  isMade: (state, payee) => isListed(state, payee),
  explained: rejections,
});

/** Adds a payee or a top-up recipient and tells how it went. */
export const addPayee =
  (payee: NewBillPayee): Thunk<Promise<Outcome<unknown>>> =>
  async dispatch => {
    const outcome = await dispatch(sendNewPayee(payee));
    if (outcome.ok) {
      const isRecipient = isTopUpMerchant(payee.merchantId);
      PopupSnackbar.show(
        isRecipient ? mobileTopUpRecipientAdded : billPayeeAdded,
        PopupSnackbar.Duration.MEDIUM,
      );
      logEvent(isRecipient ? 'MOBILE_TOP_UP_RECIPIENT_ADDED' : 'ADD_BILL_PAYEE_SUCCESS');
    } else if (rejections.includes(statusOf(outcome.error))) {
      PopupSnackbar.refuse('Invalid merchant details.');
    }
    return outcome;
  };

/** The app's snack bar reports its success, as it does a deletion's. */
export const updatePayee = changeAtBank(
  UPDATE,
  (api, payee: BillPayeeChanges) => api.updatePayee(payee),
  { reload: getBillPayeesQuietly, isMade: (state, payee) => isListed(state, payee) },
);

export const deletePayee = changeAtBank(
  Delete,
  (api, payeeId: number) => api.deletePayee(payeeId),
  {
    reload: getBillPayeesQuietly,
    isMade: ({ billPayee }, payeeId) =>
      !billPayee.billPayeeAccounts.some(payee => payee.payeeId === payeeId),
  },
);
