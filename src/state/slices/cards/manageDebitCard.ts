import type { AnswerOf } from '@/networkRequests/BankApi';
import { isChallenge, isDenial } from '@/shared/errors';
import type { DebitCardStatus } from '@/shared/types/cards';
import { actionTypes } from '../../actionTypes';
import { slice } from '../../slice';

const { ManageDebitCard } = actionTypes;

const unknownCard = {
  error: null as unknown,
  /** Null while the bank's word on the card is missing. */
  debitCardStatus: null as DebitCardStatus | null,
  /** Changes that failed since one last succeeded. */
  updateStatusRetryCount: 0,
};

/** The customer's debit card, and blocking it. */
export const manageDebitCard = slice(unknownCard, {
  [ManageDebitCard.GET_STATUS_REQUEST]: () => ({ error: null }),
  [ManageDebitCard.GET_STATUS_SUCCESS]: (debitCardStatus: AnswerOf<'getDebitCardStatus'>) => ({
    error: null,
    debitCardStatus,
  }),
  // What was known of the card stays, so that the customer can try again to block it.
  [ManageDebitCard.GET_STATUS_FAILURE]: (error: unknown) => ({ error }),
  [ManageDebitCard.CLEAR_STATUS]: () => unknownCard,

  [ManageDebitCard.CHANGE_DEBIT_CARD_STATUS_REQUEST]: () => ({ error: null }),
  [ManageDebitCard.CHANGE_DEBIT_CARD_STATUS_SUCCESS]: (
    cardStatus: string,
    { debitCardStatus },
  ) => ({
    error: null,
    debitCardStatus: debitCardStatus && { ...debitCardStatus, cardStatus },
    updateStatusRetryCount: 0,
  }),
  [ManageDebitCard.CHANGE_DEBIT_CARD_STATUS_FAILURE]: (
    error: unknown,
    { updateStatusRetryCount },
  ) => {
    // A token code that was wrong or never given is no failure.
    const hasFailed = !isChallenge(error) && !isDenial(error);
    return { error, updateStatusRetryCount: updateStatusRetryCount + Number(hasFailed) };
  },
});
