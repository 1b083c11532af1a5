import type { BankApi } from '@/networkRequests/BankApi';
import type { StoreTools } from '@/state/thunk';
import { accountOperations } from './accounts/accountOperations';
import type { Books } from './books';
import { cardOperations } from './cards/cardOperations';
import { configurationOperations } from './configuration/configurationOperations';
import { notificationOperations } from './notifications/notificationOperations';
import { autoPaymentOperations } from './payments/autoPaymentOperations';
import { payeeOperations } from './payments/payeeOperations';
import { paymentOperations } from './payments/paymentOperations';
import { selfServiceOperations } from './selfService/selfServiceOperations';
import { sessionOperations } from './session/sessionOperations';
import { signUpOperations } from './signUp/signUpOperations';
import { beneficiaryOperations } from './transfers/beneficiaryOperations';
import { transferOperations } from './transfers/transferOperations';

/** Everything that the bank does, at once. */
export const bankOperations = (books: Books, tools: StoreTools): BankApi => ({
  ...configurationOperations,
  ...sessionOperations(books, tools),
  ...signUpOperations,
  ...accountOperations(books),
  ...cardOperations(books),
  ...transferOperations(books, tools),
  ...beneficiaryOperations(books, tools),
  ...payeeOperations(books, tools),
  ...paymentOperations(books, tools),
  ...autoPaymentOperations(books),
  ...notificationOperations(books),
  ...selfServiceOperations(books),
});
