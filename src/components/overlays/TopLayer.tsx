import { useLayoutEffect } from 'react';
import { topLayers } from './layers';
import { OverlayLayer, type OverlayLayerProps } from './OverlayLayer';

/** Drawn after the `OverlayHost`, it covers whatever is open there, also for screen readers. */
export function TopLayer(props: OverlayLayerProps) {
  useLayoutEffect(() => {
    topLayers.change(topLayers.read() + 1);
    return () => topLayers.change(topLayers.read() - 1);
  }, []);

  return <OverlayLayer {...props} />;
}
