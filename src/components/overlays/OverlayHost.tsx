import { Fragment, type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { pressWithSpaceKey } from '../../platform/spaceKey';
import { openLayers } from './layers';
import { hostView } from './measureInHost';

/** Stands around the scenes and draws every `Overlay` over them. */
export function OverlayHost({ children }: { readonly children: ReactNode }) {
  const layers = useSyncExternalStore(openLayers.listen, openLayers.read);
  const isCovered = layers.length > 0;
  useEffect(pressWithSpaceKey, []);

  return (
    <View ref={hostView} style={styles.host}>
      <View
        style={styles.host}
        aria-hidden={isCovered}
        importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
      >
        {children}
      </View>
      {layers.map(({ id, content }) => (
        <Fragment key={id}>{content}</Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ host: { flex: 1 } });
