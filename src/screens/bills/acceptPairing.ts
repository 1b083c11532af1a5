import { PopupSnackbar } from '@/shared/overlays';
import { refusesSource } from '@/shared/products/payees';
import { errorMessages } from '@/shared/texts/texts';
import type { Account } from '@/shared/types/accounts';
import type { BillPayee } from '@/shared/types/payments';

/** Whether this source may pay this payee; if not, the customer is told why. */
export function acceptPairing(payee?: BillPayee | null, source?: Account | null): boolean {
  if (!refusesSource(payee, source)) return true;
  PopupSnackbar.show(errorMessages.paymentNotAllowed, PopupSnackbar.Duration.MEDIUM);
  return false;
}
