import type { BankApi } from '@/networkRequests/BankApi';
import type { Caller } from '@/networkRequests/Caller';
import { accountOperations } from './accounts/accountOperations';
import type { Books } from './books';
import { cardOperations } from './cards/cardOperations';
import { configurationOperations } from './configuration/configurationOperations';
import { notificationOperations } from './notifications/notificationOperations';
import { autoPaymentOperations } from './payments/autoPaymentOperations';
import { payeeOperations } from './payments/payeeOperations';
import { paymentOperations } from './payments/paymentOperations';
import { sessionOperations } from './session/sessionOperations';
import { signUpOperations } from './signUp/signUpOperations';
import { toolOperations } from './tools/toolOperations';
import { beneficiaryOperations } from './transfers/beneficiaryOperations';
import { transferOperations } from './transfers/transferOperations';

/** Everything that the bank does, at once. */
export const bankOperations = (books: Books, caller: Caller): BankApi => ({
  ...configurationOperations,
  ...sessionOperations(books, caller),
  ...signUpOperations,
  ...accountOperations(books),
  ...cardOperations(books),
  ...transferOperations(books, caller),
  ...beneficiaryOperations(books, caller),
  ...payeeOperations(books, caller),
  ...paymentOperations(books, caller),
  ...autoPaymentOperations(books),
  ...notificationOperations(books),
  ...toolOperations(books),
});
