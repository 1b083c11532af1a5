import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EmbeddedReceipt } from '@/components/receipt/EmbeddedReceipt';
import { SlideUpModal } from '@/components/SlideUpModal';
import { useDimensions } from '@/platform/display/dimensions';
import { router } from '@/routing/router';
import type { QuickAction } from '@/shared/products/moneyRequests';
import type { PaymentReceipt } from '@/shared/types/receipts';
import { cancelTransfer } from '@/state/actions/transfers/transfer';
import { useAppDispatch } from '@/state/hooks';
import { quickActions } from '../quickActions';
import { goToKeypad } from './goToKeypad';

type Props = {
  readonly quickAction: QuickAction;
  /** The sheet is open while there is one. */
  readonly receipt: PaymentReceipt | undefined;
  readonly onClose: () => void;
};

const tilesHeight = 150;

export function QuickSendSuccessModal({ quickAction, receipt, onClose }: Props) {
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const [receiptHeight, setReceiptHeight] = useState(550);
  const room = useDimensions().height - top - bottom - 20;
  const height = Math.min(receiptHeight + tilesHeight, room);

  function cleanupFunction() {
    dispatch(cancelTransfer());
    onClose();
  }

  return (
    <SlideUpModal show={receipt !== undefined} label="Receipt" height={height} noPadding>
      {receipt && (
        <EmbeddedReceipt
          transactionType={quickActions[quickAction].receipt}
          record={receipt}
          getContentHeight={setReceiptHeight}
          actions={{
            makeAnotherTransaction: goToKeypad,
            backToAccounts: router.popToTop,
            cleanupFunction,
          }}
        />
      )}
    </SlideUpModal>
  );
}
