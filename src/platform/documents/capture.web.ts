import type { RefObject } from 'react';
import type { View } from 'react-native';

export async function captureView(ref: RefObject<View | null>): Promise<string> {
  const view: unknown = ref.current;
  if (!(view instanceof HTMLElement)) throw new Error('There is no view to capture');
  const { default: draw } = await import('html2canvas-pro');
  // At least twice the size, or small print blurs on the phone that opens the picture.
  const scale = Math.max(2, window.devicePixelRatio);
  const canvas = await draw(view, { backgroundColor: null, logging: false, scale });
  return canvas.toDataURL('image/png');
}
