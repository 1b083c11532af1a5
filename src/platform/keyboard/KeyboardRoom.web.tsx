/*
 * Scrolls its children in a plain div, without listening for a keyboard.
 */
import type { CSSProperties } from 'react';
import { View } from 'react-native';
import type { KeyboardRoomProps } from './KeyboardRoom';

export function KeyboardRoom({ children, contentStyle }: KeyboardRoomProps) {
  return (
    <div style={room}>
      <View style={contentStyle}>{children}</View>
    </div>
  );
}

/**
 * The zero basis takes the height from the parent's free space, so longer content scrolls.
 */
const room: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  flex: '1 1 0',
  overflow: 'auto',
  scrollbarWidth: 'none',
};
