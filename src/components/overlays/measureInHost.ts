import type { View } from 'react-native';

export type Box = {
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
};

let host: View | null = null;

/** The host's `ref`. Android may draw the next host before it takes the last one down. */
export function holdHost(view: View | null) {
  host = view;
  return () => {
    if (host === view) host = null;
  };
}

/** Where a view stands in the space that overlays are drawn in, which isn't always the whole window. */
export function measureInHost(view: View | null, answer: (box: Box) => void) {
  host?.measureInWindow((hostLeft, hostTop) => {
    view?.measureInWindow((left, top, width, height) => {
      answer({ left: left - hostLeft, top: top - hostTop, width, height });
    });
  });
}
