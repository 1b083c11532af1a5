import { createRef } from 'react';
import type { View } from 'react-native';

export type Box = {
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
};

export const hostView = createRef<View>();

/** Where a view stands in the space that overlays are drawn in, which isn't always the whole window. */
export function measureInHost(view: View | null, answer: (box: Box) => void) {
  hostView.current?.measureInWindow((hostLeft, hostTop) => {
    view?.measureInWindow((left, top, width, height) => {
      answer({ left: left - hostLeft, top: top - hostTop, width, height });
    });
  });
}
