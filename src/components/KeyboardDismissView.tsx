import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';

/** A tap that no control inside takes hides the keyboard. */
export function KeyboardDismissView({ children }: { readonly children: ReactNode }) {
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={dismissKeyboard} style={styles.view}>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ view: { flex: 1, cursor: 'auto' } });
