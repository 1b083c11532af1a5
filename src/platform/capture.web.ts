import type { RefObject } from 'react';
import type { View } from 'react-native';

export async function captureView(ref: RefObject<View | null>): Promise<string> {
  const view: unknown = ref.current;
  if (!(view instanceof HTMLElement)) throw new Error('There is no view to capture');
  const { default: draw } = await import('html2canvas-pro');
  const canvas = await draw(view, { backgroundColor: null, logging: false });
  return canvas.toDataURL('image/png');
}
