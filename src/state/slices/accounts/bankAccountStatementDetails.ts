import type { StatementFile } from '../../../shared/types/statements';
import { actionTypes } from '../../actionTypes';
import { requestCases, slice } from '../../slice';

/** The statement that was opened last. */
export const bankAccountStatementDetails = slice(
  { isFetching: false, error: null as unknown, file: null as StatementFile | null },
  requestCases(actionTypes.GetBankAccountStatementDetails, (file: StatementFile) => ({ file })),
);
