import { Fragment, type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { pressWithSpaceKey } from '@/platform/keyboard/spaceKey';
import { openLayers, topLayers } from './layers';
import { holdHost } from './measureInHost';

/**
 * Stands around the scenes and draws every `Overlay` over them, the newest on top. What belongs above
 * these too, like the loader, is drawn after it.
 */
export function OverlayHost({ children }: { readonly children: ReactNode }) {
  const layers = useSyncExternalStore(openLayers.listen, openLayers.read);
  const isCovered = useSyncExternalStore(topLayers.listen, topLayers.read) > 0;
  const openCount = layers.filter(layer => !layer.isClosing).length;
  const topPlace = layers.findLastIndex(layer => !layer.isClosing);
  useEffect(pressWithSpaceKey, []);

  // A phone builds a collapsable view only while it is hidden. Each overlay would then move all scenes
  // to another parent and back, which takes the focus from a field.
  return (
    <View ref={holdHost} collapsable={false} aria-hidden={isCovered} style={styles.host}>
      <View role="main" collapsable={false} aria-hidden={openCount > 0} style={styles.host}>
        {children}
      </View>
      {layers.map(({ id, draw }, place) => (
        <Fragment key={id}>{draw(isCovered || place < topPlace)}</Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ host: { flex: 1 } });
