import { Fragment, type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { pressWithSpaceKey } from '../../platform/spaceKey';
import { openLayers } from './layers';
import { hostView } from './measureInHost';

/**
 * Stands around the scenes and draws every `Overlay` over them, the newest on top. What belongs above
 * these too, like the loader, is drawn after it.
 */
export function OverlayHost({ children }: { readonly children: ReactNode }) {
  const layers = useSyncExternalStore(openLayers.listen, openLayers.read);
  useEffect(pressWithSpaceKey, []);

  return (
    <View ref={hostView} style={styles.host}>
      <View role="main" aria-hidden={layers.length > 0} style={styles.host}>
        {children}
      </View>
      {layers.map(({ id, content }) => (
        <Fragment key={id}>{content}</Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ host: { flex: 1 } });
