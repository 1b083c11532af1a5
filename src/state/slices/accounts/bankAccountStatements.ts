import type { AnswerOf } from '@/networkRequests/BankApi';
import type { BankStatementEntry } from '@/shared/types/statements';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { requestCases, slice } from '../../slice';

export const bankAccountStatements = slice(
  {
    isFetching: false,
    error: null as unknown,
    /** Null until the first answer. */
    statements: null as readonly BankStatementEntry[] | null,
  },
  requestCases(
    actionTypes.GetBankAccountStatements,
    (statements: AnswerOf<'getBankAccountStatements'>) => ({ statements: listOf(statements) }),
  ),
);
