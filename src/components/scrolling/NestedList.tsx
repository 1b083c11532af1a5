/*
 * Lets a list scroll inside a page that may scroll too. The caller's style goes to the outer View,
 * and the scroll view within reports whether content lies below, which puts the fade on or takes
 * it off.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, type Ref, useState } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ScrollAwareScrollView } from './ScrollAwareScrollView';

type Props = {
  /** Bounds its height. */
  readonly style: StyleProp<ViewStyle>;
  readonly children: ReactNode;
  readonly ref?: Ref<ScrollView>;
};

/** Scrolls within a white card, and fades at its foot while more lies below. */
export function NestedList({ style, children, ref }: Props) {
  // False until the scroll view has measured itself, so no fade flashes up before.
  const [hasMore, setHasMore] = useState(false);
  return (
    <View style={style}>
      <ScrollAwareScrollView
        ref={ref}
        nestedScrollEnabled
        showsVerticalScrollIndicator
        persistentScrollbar
        onCanScrollChanged={setHasMore}
      >
        {children}
      </ScrollAwareScrollView>
      {hasMore && <LinearGradient colors={['#ffffff00', '#ffffff']} style={styles.fade} />}
    </View>
  );
}

/**
 * Without `pointerEvents: 'none'` the fade would catch touches meant for the rows beneath.
 */
const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 45, pointerEvents: 'none' },
});
