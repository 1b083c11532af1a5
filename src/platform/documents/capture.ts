import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/**
 * A picture of a view, off the screen too, as the data address of a PNG.
 * The view needs `collapsable={false}`, or Android may not have it.
 */
export function captureView(ref: RefObject<View | null>): Promise<string> {
  return captureRef(ref, { format: 'png', quality: 1, result: 'data-uri' });
}
