import { useEffect } from 'react';
import { LayoutAnimation } from 'react-native';
import { useKeyboardHeight } from '@/components/useKeyboardHeight';
import { onKeyboardHidden, onKeyboardShown } from '@/platform/keyboard/keyboard';
import { platformOS } from '@/platform/platformOS';

const glide = () => LayoutAnimation.easeInEaseOut();

/** Whether the phone's keyboard is up. What makes room for it glides away and back. */
export function useIsTyping(): boolean {
  useEffect(() => onKeyboardHidden(glide), []);
  // Android reports the keyboard only once it is there, when a glide would come too late.
  useEffect(() => (platformOS === 'ios' ? onKeyboardShown(glide) : undefined), []);
  return useKeyboardHeight() > 0;
}
