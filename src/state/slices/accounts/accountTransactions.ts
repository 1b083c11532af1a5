import type { AnswerOf } from '@/networkRequests/BankApi';
import type {
  AccountTransaction,
  CreditCardDetails,
  DepositAccountDetails,
  LoanAccountDetails,
} from '@/shared/types/accounts';
import type { CreditCardChange } from '@/shared/types/cards';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { slice } from '../../slice';

const noDetails = {
  /** Whose details these are: the number of the account, or the serial number of the card. */
  accountKey: null as string | null,
  isFetching: false,
  error: null as unknown,
  unclearBalance: null as number | null,
  lienBalance: null as number | null,
  availableBalance: null as number | null,
  selectedAccountTransactions: [] as readonly AccountTransaction[],
  loanAccount: null as LoanAccountDetails | null,
  depositAccount: null as DepositAccountDetails | null,
  creditCardBalances: null as CreditCardDetails | null,
};

type Details = typeof noDetails;

/** Asking for another account forgets the one before, so that no figure shows under a wrong name. */
const asked = (accountKey: string, state: Details) => ({
  ...(accountKey === state.accountKey ? {} : noDetails),
  accountKey,
  isFetching: true,
});

const answered = { isFetching: false, error: null };
const failed = (error: unknown) => ({ isFetching: false, error: error ?? null });

/** The details of the account that is open. */
export const accountTransactions = slice(noDetails, {
  [actionTypes.GET_ACCOUNT_DETAILS_REQUEST]: asked,
  [actionTypes.GET_ACCOUNT_DETAILS_SUCCESS]: (details: AnswerOf<'getAccountDetails'>) => ({
    ...answered,
    unclearBalance: details?.unclearBalance ?? null,
    lienBalance: details?.lienBalance ?? null,
    availableBalance: details?.availableBalance ?? null,
    selectedAccountTransactions: listOf(details?.transactions),
  }),
  [actionTypes.GET_ACCOUNT_DETAILS_FAILURE]: (error: unknown) => ({
    ...failed(error),
    selectedAccountTransactions: noDetails.selectedAccountTransactions,
  }),

  [actionTypes.GET_CREDIT_CARD_DETAILS_REQUEST]: asked,
  [actionTypes.GET_CREDIT_CARD_DETAILS_SUCCESS]: (
    creditCardBalances: AnswerOf<'getCreditCardDetails'>,
  ) => ({
    ...answered,
    creditCardBalances,
  }),
  [actionTypes.GET_CREDIT_CARD_DETAILS_FAILURE]: failed,
  [actionTypes.TOGGLE_CREDIT_CARD_STATUS_SUCCESS]: (
    change: CreditCardChange | null,
    { accountKey, creditCardBalances },
  ) =>
    creditCardBalances && accountKey === change?.serialNumber
      ? { creditCardBalances: { ...creditCardBalances, status: change.status } }
      : {},

  [actionTypes.GET_LOAN_ACCOUNT_REQUEST]: asked,
  [actionTypes.GET_LOAN_ACCOUNT_SUCCESS]: (loanAccount: AnswerOf<'getLoanAccount'>) => ({
    ...answered,
    loanAccount,
  }),
  [actionTypes.GET_LOAN_ACCOUNT_FAILURE]: failed,

  [actionTypes.GET_DEPOSIT_ACCOUNT_REQUEST]: asked,
  [actionTypes.GET_DEPOSIT_ACCOUNT_SUCCESS]: (depositAccount: AnswerOf<'getDepositAccount'>) => ({
    ...answered,
    depositAccount,
  }),
  [actionTypes.GET_DEPOSIT_ACCOUNT_FAILURE]: failed,

  [actionTypes.CLEAR_ACCOUNT_DETAILS]: () => noDetails,
});
