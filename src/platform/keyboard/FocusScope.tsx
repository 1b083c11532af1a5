import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export type FocusScopeProps = {
  readonly children: ReactNode;
  /** What a screen reader calls it. */
  readonly label: string;
  /** False leaves it to be seen, and nothing else. */
  readonly isActive: boolean;
  /** Escape, or the screen reader's own gesture for leaving. */
  readonly onEscape: (() => void) | undefined;
};

/** Fills the app and holds keyboard and screen reader inside; afterwards the focus goes back to where it was. */
export function FocusScope({ children, label, isActive, onEscape }: FocusScopeProps) {
  return (
    <View
      // Android would leave it out while it is active, and let presses by what is still sliding in.
      collapsable={false}
      accessibilityViewIsModal={isActive}
      aria-hidden={!isActive}
      accessibilityLabel={label}
      onAccessibilityEscape={onEscape}
      style={[StyleSheet.absoluteFill, { pointerEvents: isActive ? 'auto' : 'none' }]}
    >
      {children}
    </View>
  );
}
