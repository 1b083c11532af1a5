import { PopupSnackbar as door } from '@/shared/overlays';
import { OverlayBoundary } from '../overlays/OverlayBoundary';
import { SnackbarBar } from './SnackbarBar';
import { useIsFootCovered } from './useIsFootCovered';
import { usePopupMessage } from './usePopupMessage';

type Props = {
  /** True for the one beside the scenes, whose messages take room from them and from no dialog. */
  readonly takesRoom?: boolean;
};

/** Draws what any code tells through `PopupSnackbar` in the overlays' doors. */
export function PopupSnackbar({ takesRoom = false }: Props) {
  const message = usePopupMessage();
  const isFootCovered = useIsFootCovered();
  if (message?.takesRoom !== takesRoom) return null;
  const { text, duration, actionButton } = message;
  return (
    <OverlayBoundary onFailure={door.hide}>
      <SnackbarBar
        key={text}
        message={text}
        takesRoom={takesRoom}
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
