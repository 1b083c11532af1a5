import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { onHardwareBack } from '@/platform/device/hardwareBack';
import { FocusScope } from '@/platform/keyboard/FocusScope';

export type OverlayLayerProps = {
  readonly children: ReactNode;
  /** What a screen reader calls it. */
  readonly label: string;
  /** The customer wants to leave, by back key or Escape. Only the newest layer is asked. */
  readonly onDismiss?: (() => void) | undefined;
};

/** Fills the place where it stands and keeps everything under it from being used. */
export function OverlayLayer({ children, label, onDismiss }: OverlayLayerProps) {
  const dismiss = useEffectEvent(() => {
    onDismiss?.();
    return true;
  });
  useEffect(() => onHardwareBack(() => dismiss()), []);

  return (
    <FocusScope label={label} onEscape={() => onDismiss?.()}>
      {children}
    </FocusScope>
  );
}
