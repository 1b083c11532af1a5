import type { AnswerOf } from '@/networkRequests/BankApi';
import type { CreditCardStatement } from '@/shared/types/statements';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

export const creditCardStatements = slice(
  {
    isFetching: false,
    error: null as unknown,
    /** Null until the first answer. */
    statements: null as readonly CreditCardStatement[] | null,
  },
  requestCases(
    actionTypes.GetCreditCardStatements,
    (statements: AnswerOf<'getCreditCardStatements'>) => ({ statements: listOf(statements) }),
  ),
);
