import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { hasNativeDriver } from '@/platform/display/nativeDriver';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { doublePress } from '../overlays/doublePress';
import { Outside } from '../overlays/Outside';
import { Overlay } from '../overlays/Overlay';

type Props = {
  readonly visible: boolean;
  readonly children: ReactNode;
  /** What it is about. */
  readonly header?: string | undefined;
  /** Back key, Escape, or a press beside the content. */
  readonly onRequestClose?: () => void;
  /** The content can't be drawn. Unless this is given, that asks to close. */
  readonly onFailure?: () => void;
  /** False leaves out presses beside the content. */
  readonly dismissable?: boolean;
  /** A new one is a new dialog: it fades in, and the focus goes into it. */
  readonly contentId?: string | undefined;
};

/** Covers the app with a backdrop, its content in the middle. It fades in and goes at once. */
export function Modal({
  visible,
  children,
  header,
  onRequestClose,
  onFailure,
  dismissable = true,
  contentId,
}: Props) {
  if (!visible) return null;
  return (
    <Overlay
      key={contentId}
      label={header ? `${header} MODAL` : 'Message'}
      onDismiss={onRequestClose}
      onFailure={onFailure}
    >
      <Backdrop>
        <Outside onPress={dismissable ? onRequestClose : undefined} />
        <AboveKeyboard style={styles.content}>{children}</AboveKeyboard>
        <DoubleTapShield />
      </Backdrop>
    </Overlay>
  );
}

/** Each has a fade of its own: a shared one stops with the dialog that goes, and hides the next. */
function Backdrop({ children }: Pick<Props, 'children'>) {
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fadeIn = Animated.timing(opacity, {
      toValue: 1,
      duration: 150,
      useNativeDriver: hasNativeDriver,
    });
    fadeIn.start();
    return () => fadeIn.stop();
  }, [opacity]);

  return <Animated.View style={[styles.backdrop, { opacity }]}>{children}</Animated.View>;
}

/** The second half of a double tap would press what has just come under the finger, even "Submit". */
function DoubleTapShield() {
  const [isUp, setIsUp] = useState(true);

  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), doublePress);
    return () => clearTimeout(timer);
  }, []);

  return isUp && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(1, 91, 158, 0.85)' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
});
