import { useEffect } from 'react';
import type { DebitCardBlockSwitchProps } from '@/components/accountCard/DebitCardBlockSwitch';
import { logEvent } from '@/shared/analytics/analytics';
import { appFeatures } from '@/shared/appFeatures';
import { DebitCardState } from '@/shared/constants';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { isLoanOrDeposit } from '@/shared/products/accounts';
import { truncateString } from '@/shared/texts/masks';
import type { Account } from '@/shared/types/accounts';
import type { BlockAction, DebitCardStatus } from '@/shared/types/cards';
import {
  changeDebitCardStatus,
  failuresBeforeCare,
  getDebitCardStatus,
} from '@/state/actions/cards/debitCard';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectIsFeatureAvailable } from '@/state/selectors/features';
import type { Thunk } from '@/state/thunk';
import { BlockDebitCardWarning } from './BlockDebitCardWarning';
import { debitCardOf } from './debitCardOf';

/** The switch that blocks the debit card of a savings or chequing account, where it has one. */
export function useDebitCardSwitch(account: Account): DebitCardBlockSwitchProps | undefined {
  const dispatch = useAppDispatch();
  const isOffered = useAppSelector(state =>
    selectIsFeatureAvailable(state, appFeatures.blockDebitCard),
  );
  const { isFetching, debitCardStatus } = useAppSelector(state => state.manageDebitCard);

  const mayHaveCard =
    isOffered && !('serialNumber' in account) && !isLoanOrDeposit(account.accountType);
  useEffect(() => {
    if (mayHaveCard) void dispatch(loadStatus());
  }, [dispatch, mayHaveCard]);

  const card = debitCardOf(account, debitCardStatus);
  if (!mayHaveCard || isFetching || !card) return undefined;
  return {
    isBlocked: card.cardStatus === DebitCardState.Blocked,
    isDisabled: card.cardStatus === DebitCardState.PermanentlyBlocked,
    cardNumber: card.maskedCardNumber,
    cardType: 'VISA',
    onPress: () => confirm(card, action => void dispatch(changeStatus(action))),
    disabledOnPress: () => explainRestriction(card),
  };
}

const loadStatus = (): Thunk<Promise<void>> => async dispatch => {
  const hideNotice = PopupSnackbar.show('One moment please, fetching card status');
  const outcome = await dispatch(getDebitCardStatus());
  hideNotice();
  if (outcome.ok || outcome.reason === 'cancelled') return;
  PopupSnackbar.show(
    "There was a problem retrieving your card's status.",
    PopupSnackbar.Duration.LONG,
    { text: 'Retry', onPress: () => void dispatch(loadStatus()) },
  );
};

function confirm(card: DebitCardStatus, change: (action: BlockAction) => void) {
  const ending = truncateString(card.maskedCardNumber);
  const isBlocked = card.cardStatus === DebitCardState.Blocked;
  PopupModal.show({
    header: isBlocked ? 'Confirm Unblocking' : 'Block Debit Card',
    body: isBlocked ? (
      `Are you sure you want to UNBLOCK card ending with ${ending}?`
    ) : (
      <BlockDebitCardWarning card={ending} />
    ),
    yesButtonText: 'Yes',
    yesButtonAction: () => change(isBlocked ? 'unblock' : 'block'),
    noButtonText: 'Cancel',
  });
}

const explainRestriction = (card: DebitCardStatus) =>
  PopupModal.show({
    header: 'Debit Card Restricted',
    body: `Visa Debit card ending in ${truncateString(card.maskedCardNumber)} is restricted. Please visit the nearest branch for assistance.`,
    yesButtonText: 'OKAY',
  });

const changeStatus =
  (action: BlockAction): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(changeDebitCardStatus(action));
    if (outcome.ok) {
      PopupSnackbar.show(`Your debit card has been successfully ${action}ed!`);
      logEvent(action === 'block' ? 'Debit_Card_Blocked' : 'Debit_Card_Unblocked');
    } else if (getState().manageDebitCard.updateStatusRetryCount >= failuresBeforeCare) {
      PopupModal.show(action === 'block' ? 'BlockServiceUnavailable' : 'UnblockServiceUnavailable');
    }
  };
