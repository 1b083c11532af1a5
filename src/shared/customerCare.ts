import { opening } from '../platform/opening';
import { bank } from './bank';

/** Starts a call to the bank's customer care in the phone's dialler. */
export function contactCustomerCare() {
  void opening.dial(bank.customerCareNumber);
}
