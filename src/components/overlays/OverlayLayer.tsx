import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { onHardwareBack } from '@/platform/device/hardwareBack';
import { FocusScope } from '@/platform/keyboard/FocusScope';
import { followBackKey } from '../buttons/finger';

export type OverlayLayerProps = {
  readonly children: ReactNode;
  /** What a screen reader calls it. */
  readonly label: string;
  /** The customer wants to leave, by back key or Escape. Only the newest layer is asked. */
  readonly onDismiss?: (() => void) | undefined;
  /** It is only seen going: keys, presses and screen readers pass it by. */
  readonly isClosing?: boolean;
  /** Another layer is open above it. Neither the back key nor Android's screen reader knows that by itself. */
  readonly isCovered?: boolean;
};

/** Fills the place where it stands and keeps everything under it from being used. */
export function OverlayLayer({
  children,
  label,
  onDismiss,
  isClosing = false,
  isCovered = false,
}: OverlayLayerProps) {
  const dismiss = useEffectEvent(() => {
    // What has come up under the loader is asked first all the same, and nobody has seen it.
    if (isCovered) return false;
    followBackKey();
    onDismiss?.();
    return true;
  });
  useEffect(() => (isClosing ? undefined : onHardwareBack(() => dismiss())), [isClosing]);

  return (
    <FocusScope label={label} isActive={!isClosing && !isCovered} onEscape={onDismiss}>
      {children}
    </FocusScope>
  );
}
