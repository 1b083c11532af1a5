import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformOS } from '@/platform/platformOS';
import { color, shadow } from '@/shared/theme/theme';
import { Outside } from './overlays/Outside';
import { Overlay } from './overlays/Overlay';
import { useKeyboardHeight } from './useKeyboardHeight';
import { useSlideOffset } from './useSlideOffset';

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

/** A sheet that rises from the foot of the app. */
export function SlideUpModal({ show, label, onOuterClick, ...sheet }: Props) {
  if (!show) return null;
  return (
    <Overlay label={label} onDismiss={onOuterClick}>
      <Outside onPress={onOuterClick} style={styles.shade} />
      <Sheet {...sheet} />
    </Overlay>
  );
}

type SheetProps = Pick<Props, 'height' | 'children' | 'noPadding'>;

function Sheet({ height = 200, children, noPadding = false }: SheetProps) {
  const keyboardHeight = useKeyboardHeight();
  const insets = useSafeAreaInsets();
  // On iOS the sheet stands on the keyboard; Android makes room for it by itself.
  const bottom = platformOS === 'ios' ? keyboardHeight : 0;
  // The phone's own controls lie over the foot of the app, or under its keyboard.
  const covered = keyboardHeight > 0 ? 0 : insets.bottom;
  const fullHeight = height + covered;
  const slide = useSlideOffset(true, fullHeight);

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
