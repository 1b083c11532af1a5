import { useId, useLayoutEffect } from 'react';
import { openLayers } from './layers';
import { OverlayLayer, type OverlayLayerProps } from './OverlayLayer';

/**
 * Draws its content over all scenes, from wherever it is used and for as long. The content stands in
 * the app's root, so it sees the store but no other context of the screen around it.
 */
export function Overlay({ children, label, onDismiss }: OverlayLayerProps) {
  const id = useId();

  useLayoutEffect(() => {
    const content = (
      <OverlayLayer label={label} onDismiss={onDismiss}>
        {children}
      </OverlayLayer>
    );
    openLayers.show({ id, content });
  }, [id, children, label, onDismiss]);

  useLayoutEffect(() => () => openLayers.hide(id), [id]);

  return null;
}
