import { useEffect, useState } from 'react';
import {
  PopupSnackbar as door,
  popupSnackbarEvents,
  type SnackbarMessage,
} from '@/shared/overlays';
import { OverlayBoundary } from '../overlays/OverlayBoundary';
import { SnackbarBar } from './SnackbarBar';
import { useIsFootCovered } from './useIsFootCovered';
import { useTimeLimit } from './useTimeLimit';

/** Draws the message that `PopupSnackbar` in the overlays' doors was last given, for its time. */
export function PopupSnackbar() {
  const [message, setMessage] = useState<SnackbarMessage | null>(null);
  const isFootCovered = useIsFootCovered();

  useEffect(() => popupSnackbarEvents.listen(setMessage), []);
  // A message that came in this very moment has its own time.
  const end = () => setMessage(latest => (latest === message ? null : latest));
  useTimeLimit(message, message?.duration ?? 0, end);

  if (!message) return null;
  const { text, duration, actionButton } = message;
  return (
    <OverlayBoundary onFailure={door.hide}>
      <SnackbarBar
        key={text}
        message={text}
        isFootCovered={isFootCovered}
        // An endless message tells why nothing goes on, and wouldn't come again.
        onDismiss={Number.isFinite(duration) ? door.hide : undefined}
        button={
          actionButton && {
            text: actionButton.text,
            label: actionButton.text,
            // Hidden first, so that a message which the press posts stays.
            onPress() {
              door.hide();
              actionButton.onPress();
            },
          }
        }
      />
    </OverlayBoundary>
  );
}
