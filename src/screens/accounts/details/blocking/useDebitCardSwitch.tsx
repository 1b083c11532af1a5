/*
 * Loads the status of the debit card and turns it into props for the card's bottom bar: nothing, a
 * spinner, a note or the switch. The effect fetches, and the hook reads the result from the
 * manageDebitCard slice. A press on the switch asks for confirmation, sends the change, and ends
 * in a snackbar or, after repeated failures, in a modal. A permanently blocked card gets an
 * explanation instead.
 */
import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { CardBottomBarProps } from '@/components/accountCard/CardBottomBar';
import { Spinner } from '@/components/Spinner';
import { watchScene } from '@/routing/watchScene';
import { logEvent } from '@/shared/analytics/analytics';
import { DebitCardState } from '@/shared/constants';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { isCard, isLoanOrDeposit } from '@/shared/products/accounts';
import { truncateString } from '@/shared/texts/masks';
import { text } from '@/shared/theme/theme';
import type { Account } from '@/shared/types/accounts';
import type { DebitCardStatus } from '@/shared/types/cards';
import {
  changeDebitCardStatus,
  failuresBeforeCare,
  getDebitCardStatus,
} from '@/state/actions/cards/debitCard';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { Thunk } from '@/state/thunk';
import { BlockDebitCardWarning } from './BlockDebitCardWarning';
import { debitCardOf } from './debitCardOf';

/**
 * The switch that blocks the debit card of a savings or chequing account. Its room is taken from the
 * start and stays so without a card: the bank answers late, and the buttons below must not move.
 */
export function useDebitCardSwitch(account: Account, isOffered: boolean): CardBottomBarProps {
  const dispatch = useAppDispatch();
  const { error, debitCardStatus } = useAppSelector(state => state.manageDebitCard);

  const mayHaveCard = isOffered && !isCard(account) && !isLoanOrDeposit(account.accountType);
  // Fetches on mount and whenever mayHaveCard turns true. The condition sits inside the effect
  // because the hook itself must run on each render.
  useEffect(() => {
    if (mayHaveCard) void dispatch(loadStatus());
  }, [dispatch, mayHaveCard]);

  if (!mayHaveCard) return {};
  // The error counts only while there is no status. Once one is stored, a later error doesn't take
  // the switch away.
  if (!debitCardStatus) {
    return error
      ? note("Your card's status is unavailable.")
      : { secondaryCardBottomLeft: <Spinner /> };
  }

  const card = debitCardOf(account, debitCardStatus);
  if (!card) return note('No active Visa debit card is linked to this account.');
  return {
    debitCardBlockSwitch: {
      isBlocked: card.cardStatus === DebitCardState.Blocked,
      isDisabled: card.cardStatus === DebitCardState.PermanentlyBlocked,
      cardNumber: card.maskedCardNumber,
      cardType: 'VISA',
      // Hands on the card as last rendered; the question and the action are both derived from it.
      onPress: () => void dispatch(changeStatus(card)),
      disabledOnPress: () => explainRestriction(card),
    },
  };
}

const note = (words: string): CardBottomBarProps => ({
  secondaryCardBottomLeft: <Text style={styles.note}>{words}</Text>,
});

const loadStatus = (): Thunk<Promise<void>> => async dispatch => {
  // Watches from before the request, so that leaving at whatever point up to the check below is
  // noticed.
  const hasLeft = watchScene();
  // The account also opens after a refused payment, whose reason must stay.
  const hideNotice = PopupSnackbar.isShowing()
    ? undefined
    : PopupSnackbar.show('One moment please, fetching card status');
  const outcome = await dispatch(getDebitCardStatus());
  // Comes before the early return, so the notice goes away whatever the outcome. It is undefined
  // where no notice was shown.
  hideNotice?.();
  if (outcome.ok || outcome.reason === 'cancelled') return;
  // Lets a snackbar that is still showing finish instead of replacing it. The customer may leave
  // in the meantime, so hasLeft is asked after this wait and not before.
  await PopupSnackbar.whenFree();
  if (hasLeft()) return;
  PopupSnackbar.show(
    "There was a problem retrieving your card's status.",
    PopupSnackbar.Duration.LONG,
    { text: 'Retry', onPress: () => void dispatch(loadStatus()) },
  );
};

/**
 * The answer is awaited by changeStatus, which goes on only if it is truthy. Blocking shows the
 * full warning, while unblocking asks a single question.
 */
function confirm(card: DebitCardStatus) {
  const ending = truncateString(card.maskedCardNumber);
  const isBlocked = card.cardStatus === DebitCardState.Blocked;
  return PopupModal.confirm({
    header: isBlocked ? 'Confirm Unblocking' : 'Block Debit Card',
    body: isBlocked ? (
      `Are you sure you want to UNBLOCK card ending with ${ending}?`
    ) : (
      <BlockDebitCardWarning card={ending} />
    ),
    yesButtonText: 'Yes',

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
  (card: DebitCardStatus): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!(await confirm(card))) return;
    // Works out the opposite of the present state: a blocked card is unblocked, another one is
    // blocked.
    const action = card.cardStatus === DebitCardState.Blocked ? 'unblock' : 'block';
    const outcome = await dispatch(changeDebitCardStatus(action));
    if (outcome.ok) {
      PopupSnackbar.show(`Your debit card has been successfully ${action}ed!`);
      logEvent(action === 'block' ? 'Debit_Card_Blocked' : 'Debit_Card_Unblocked');
    } else if (getState().manageDebitCard.updateStatusRetryCount >= failuresBeforeCare) {
      // The failure count is read from the store after the request, not from an earlier render.
      // Below the limit this thunk shows nothing of its own.
      PopupModal.show(action === 'block' ? 'BlockServiceUnavailable' : 'UnblockServiceUnavailable');
    }
  };

const styles = StyleSheet.create({ note: { ...text.body.tertiary.grey, flexShrink: 1 } });
