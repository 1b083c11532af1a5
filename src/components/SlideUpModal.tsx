import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformOS } from '@/platform/platformOS';
import { color, shadow } from '@/shared/theme/theme';
import { sinkingTime, useSlideOffset } from './motion/useSlideOffset';
import { useUntilClosed } from './motion/useUntilClosed';
import { Outside } from './overlays/Outside';
import { Overlay } from './overlays/Overlay';
import { useKeyboardHeight } from './useKeyboardHeight';

type Props = {
  readonly show: boolean;
  /** What a screen reader calls it. */
  readonly label: string;
  readonly height?: number;
  readonly children: ReactNode;
  readonly noPadding?: boolean;
  /** A press beside the sheet, the back key or Escape: only the owner closes it. */
  readonly onOuterClick?: () => void;
};

/** A sheet that rises from the foot of the app, and sinks back. */
export function SlideUpModal(props: Props) {
  const { show, label, onOuterClick } = props;
  const isDrawn = useUntilClosed(show, sinkingTime);
  // It sinks with what it showed, though its owner may have cleared that.
  const [shown, setShown] = useState(props);
  if (show && shown !== props) setShown(props);

  if (!isDrawn) return null;
  return (
    <Overlay label={label} onDismiss={onOuterClick} isClosing={!show}>
      {show && <Outside onPress={onOuterClick} style={styles.shade} />}
      <Sheet {...shown} show={show} />
    </Overlay>
  );
}

function Sheet({ show, height = 200, children, noPadding = false }: Props) {
  const keyboardHeight = useKeyboardHeight();
  const insets = useSafeAreaInsets();
  // On iOS the sheet stands on the keyboard; Android makes room for it by itself.
  const bottom = platformOS === 'ios' ? keyboardHeight : 0;
  // The phone's own controls lie over the foot of the app, unless the sheet stands higher.
  const covered = bottom > 0 ? 0 : insets.bottom;
  const fullHeight = height + covered;
  const slide = useSlideOffset(show, fullHeight);

  return (
    <Animated.View
      style={[
        styles.sheet,
        !noPadding && styles.padded,
        { height: fullHeight, bottom, transform: slide },
      ]}
    >
      {children}
      <View style={{ height: covered }} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  shade: { backgroundColor: color.dark, opacity: 0.8 },
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: color.light,
    ...shadow,
  },
  padded: { paddingHorizontal: 20, paddingTop: 25, paddingBottom: 35 },
});
