import { ParseError } from '@/shared/errors';
import { actionTypes } from '../../actionTypes';
import { request } from '../request';

// Neither list says whose it is, so only the answer to the latest question counts.
const bankAccountPlace = () => null;
const creditCardPlace = () => null;

/** The statements of a bank account between two days, as yyyy-MM-dd. */
export const getBankAccountStatements = request(
  actionTypes.GetBankAccountStatements,
  (api, accountNumber: string, startDate: string, endDate: string) =>
    api.getBankAccountStatements(accountNumber, startDate, endDate),
  { place: bankAccountPlace },
);

/** The statements of a credit card, by its serial number, with their documents. */
export const getCreditCardStatements = request(
  actionTypes.GetCreditCardStatements,
  (api, serialNumber: string) => api.getCreditCardStatements(serialNumber),
  { place: creditCardPlace },
);

/** The document of one statement of a bank account, a PDF as Base64 text. */
export const getBankAccountStatementDetails = request(
  actionTypes.GetBankAccountStatementDetails,
  async (api, accountNumber: string, id: number, date: string) => {
    const { file } = await api.getBankAccountStatementDetails(accountNumber, id, date);
    if (!file) throw new ParseError('The statement has no document');
    return { file };
  },
  { loader: true },
);
