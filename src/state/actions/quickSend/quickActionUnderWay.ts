import type { PaymentReceipt } from '@/shared/types/receipts';
import { underWay } from '../underWay';

/** From the press on "Send" or "Request" until its outcome is told. */
export const quickActionUnderWay = underWay<PaymentReceipt | undefined>();
