/*
 * Puts its children into a ScrollView that fills AboveKeyboard, with contentStyle on the scrolled
 * content and not on the frame.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';

export interface KeyboardRoomProps {
  children: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
}

/** Ends above the keyboard, and scrolls what no longer fits. */
export function KeyboardRoom({ children, contentStyle }: KeyboardRoomProps) {
  // With 'handled', a control inside takes its tap while the keyboard is open; a tap elsewhere
  // hides the keyboard.
  return (
    <AboveKeyboard style={styles.room}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={contentStyle}
      >
        {children}
      </ScrollView>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({ room: { flex: 1 } });
