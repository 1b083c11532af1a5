import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { platformOS } from './platformOS';

export type KeyboardRoomProps = { children: ReactNode; contentStyle: StyleProp<ViewStyle> };

/** Ends above the keyboard, and scrolls what no longer fits. */
export function KeyboardRoom({ children, contentStyle }: KeyboardRoomProps) {
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // On Android the whole app already ends above the keyboard.
      enabled={platformOS === 'ios'}
      style={styles.room}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={contentStyle}
      >
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ room: { flex: 1 } });
