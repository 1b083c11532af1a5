import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDimensions } from '@/platform/display/dimensions';
import { captureView } from '@/platform/documents/capture';
import { share } from '@/platform/documents/sharing';
import { platformOS } from '@/platform/platformOS';
import { bankNow } from '@/shared/dates/bankTime';
import { dateTimeFormats } from '@/shared/dates/dates';
import { container } from '@/shared/theme/theme';

/**
 * Shares a receipt as a picture. Photographed is a copy, drawn whole beside the screen for only as
 * long as that takes; the caller gives `copy` a place.
 */
export function useReceiptSharing(receipt: ReactNode) {
  const view = useRef<View>(null);
  const [onDrawn, setOnDrawn] = useState<() => void>();
  const { width } = useDimensions();

  const copy = onDrawn && (
    <View
      ref={view}
      collapsable={false}
      aria-hidden
      onLayout={onDrawn}
      style={[styles.copy, { right: width, width }]}
    >
      {receipt}
    </View>
  );

  /** Over once the phone was asked for its apps; what the customer does there is not waited for. */
  async function shareReceipt(kind: string) {
    await new Promise<void>(resolve => setOnDrawn(() => resolve));
    const file = await captureView(view).finally(() => setOnDrawn(undefined));

    const title = `ZAV Mobile ${kind} Receipt`;
    share({
      file,
      title,
      name: `${title} (${bankNow().format(dateTimeFormats.date.full)})`,
      type: 'image/png',
      message: platformOS === 'android' ? `Sent from the ZAV Mobile App using ${kind}!` : undefined,
    }).catch(() => {});
  }

  return { copy, shareReceipt };
}

const styles = StyleSheet.create({
  copy: {
    position: 'absolute',
    bottom: 0,
    padding: 20,
    backgroundColor: container.backgroundColor,
  },
});
