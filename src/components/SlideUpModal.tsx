import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { onKeyboardHidden, onKeyboardShown } from '../platform/keyboard';
import { platformOS } from '../platform/platformOS';
import { color, shadow } from '../shared/theme';
import { Overlay } from './overlays/Overlay';
import { useSlideOffset } from './useSlideOffset';

type Props = {
  readonly show: boolean;
  /** What a screen reader calls it. */
  readonly label: string;
  readonly height?: number;
  readonly children: ReactNode;
  /** Stands in a circle on the sheet's upper edge. */
  readonly icon?: ReactNode;
  readonly backgroundColor?: string;
  readonly noPadding?: boolean;
  readonly noBlurredBackground?: boolean;
  /** A press beside the sheet, the back key or Escape: only the owner closes it. */
  readonly onOuterClick?: () => void;
};

/** A sheet that rises from the foot of the app. */
export function SlideUpModal({ show, label, onOuterClick, ...sheet }: Props) {
  if (!show) return null;
  return (
    <Overlay label={label} onDismiss={onOuterClick}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={onOuterClick}
        style={[styles.outside, !sheet.noBlurredBackground && styles.shade]}
      />
      <Sheet {...sheet} />
    </Overlay>
  );
}

function Sheet({
  height = 200,
  children,
  icon,
  backgroundColor = color.light,
  noPadding = false,
}: Omit<Props, 'show' | 'label' | 'onOuterClick'>) {
  const slide = useSlideOffset(true, height);
  const bottom = useKeyboardHeight();

  return (
    <Animated.View
      style={[
        styles.sheet,
        !noPadding && styles.padded,
        { height, bottom, backgroundColor, transform: slide },
      ]}
    >
      {icon && <View style={[styles.icon, noPadding && styles.unpaddedIcon]}>{icon}</View>}
      {children}
    </Animated.View>
  );
}

/** On iOS the sheet stands on the keyboard; Android makes room for it by itself. */
function useKeyboardHeight() {
  const [keyboardHeight, setKeyboardHeight] = useState(0);
  useEffect(() => {
    if (platformOS !== 'ios') return;
    const stopListening = [
      onKeyboardShown(setKeyboardHeight),
      onKeyboardHidden(() => setKeyboardHeight(0)),
    ];
    return () => {
      for (const stop of stopListening) stop();
    };
  }, []);
  return keyboardHeight;
}

const styles = StyleSheet.create({
  outside: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  shade: { backgroundColor: color.dark, opacity: 0.8 },
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    ...shadow,
  },
  padded: { paddingHorizontal: 20, paddingTop: 25, paddingBottom: 35 },
  icon: {
    width: 60,
    height: 60,
    marginTop: -55,
    marginBottom: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: color.light,
  },
  unpaddedIcon: { marginTop: -30 },
});
