import { useEffect, useEffectEvent, useState } from 'react';
import { useReceiptSharing } from '@/components/receipt/useReceiptSharing';
import { BillPaymentHistoryReceipt } from './BillPaymentHistoryReceipt';
import type { ShownPayment } from './historySections';

/** Time in which a press on another card takes the place of the first. */
const pause = 300;

/** Shares the receipt of one past payment at a time. The caller gives `copy` a place. */
export function usePaymentSharing() {
  const [payment, setPayment] = useState<ShownPayment>();
  const { copy, shareReceipt } = useReceiptSharing(
    payment && <BillPaymentHistoryReceipt billPayment={payment} />,
  );

  // After a picture that failed, too, the card is ready to share again.
  const finish = () => setPayment(undefined);
  const photograph = useEffectEvent(() => shareReceipt('Bill Payment').then(finish, finish));

  useEffect(() => {
    if (!payment) return;
    const timer = setTimeout(() => photograph(), pause);
    return () => clearTimeout(timer);
  }, [payment]);

  function share(next: ShownPayment) {
    // The receipt must not change while it is photographed.
    if (!copy) setPayment(next);
  }
  return { payment, copy, share };
}
