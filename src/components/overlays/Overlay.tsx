import { useId, useLayoutEffect, useState } from 'react';
import { openLayers } from './layers';
import { OverlayBoundary } from './OverlayBoundary';
import { OverlayLayer, type OverlayLayerProps } from './OverlayLayer';

type Props = Omit<OverlayLayerProps, 'isCovered'> & {
  /** The content can't be drawn. Unless this is given, that counts as leaving it. */
  readonly onFailure?: (() => void) | undefined;
};

/**
 * Draws its content over all scenes, from wherever it is used and for as long. The content stands in
 * the app's root, so it sees the store but no other context of the screen around it.
 */
export function Overlay({ children, label, onDismiss, onFailure, isClosing = false }: Props) {
  const id = useId();
  const [hasFailed, setHasFailed] = useState(false);

  useLayoutEffect(() => {
    if (hasFailed) return openLayers.hide(id);
    function fail() {
      setHasFailed(true);
      (onFailure ?? onDismiss)?.();
    }
    const draw = (isCovered: boolean) => (
      <OverlayBoundary onFailure={fail}>
        <OverlayLayer
          label={label}
          onDismiss={onDismiss}
          isClosing={isClosing}
          isCovered={isCovered}
        >
          {children}
        </OverlayLayer>
      </OverlayBoundary>
    );
    openLayers.show({ id, draw, isClosing });
  }, [id, children, label, onDismiss, onFailure, isClosing, hasFailed]);

  useLayoutEffect(() => () => openLayers.hide(id), [id]);

  return null;
}
