import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { hasNativeDriver } from '@/platform/display/nativeDriver';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { doublePress, isPressingOn } from '../buttons/finger';
import { useStandstill } from '../buttons/useStandstill';
import { useHasPassed } from '../motion/useHasPassed';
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
  /** Presses beside the content wait, as its button does, until it has stood still for a second. */
  readonly deliberate?: boolean | undefined;
  /** Leaves out presses beside the content, and the back key waits for that second. */
  readonly mustBeRead?: boolean | undefined;
  /** A new one is a new dialog: it fades in, and the focus goes into it. */
  readonly contentId?: string | undefined;
};

/** Covers the app with a backdrop, its content in the middle. It fades in and goes at once. */
export const Modal = ({ visible, contentId, ...dialog }: Props) =>
  visible ? <OpenModal key={contentId} {...dialog} /> : null;

function OpenModal({
  children,
  header,
  onRequestClose,
  onFailure = onRequestClose,
  dismissable = true,
  deliberate,
  mustBeRead = false,
}: Omit<Props, 'visible' | 'contentId'>) {
  // It may come up by itself: a press or key that was already on its way must not answer it.
  const takesPress = useHasPassed(doublePress);
  const isStill = useStandstill();
  const takesKey = mustBeRead ? isStill : takesPress;

  function leaveByPress() {
    // Whoever presses everything twice would close what the first press has brought.
    if (deliberate ? isStill : !isPressingOn()) onRequestClose?.();
  }

  return (
    <Overlay
      label={header ? `${header} MODAL` : 'Message'}
      onDismiss={takesKey ? onRequestClose : undefined}
      onFailure={onFailure}
    >
      <Backdrop>
        <Outside onPress={dismissable && !mustBeRead ? leaveByPress : undefined} />
        <AboveKeyboard style={styles.content}>{children}</AboveKeyboard>
        {!takesPress && <View collapsable={false} style={StyleSheet.absoluteFill} />}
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

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(1, 91, 158, 0.85)' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
});
