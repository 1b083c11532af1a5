import { screen } from '@testing-library/react-native';
import { View } from 'react-native';
import type { Element } from './onScreen';

/** Nothing has a real size here, so every view is told the same one. */
const layout = { x: 0, y: 0, width: 390, height: 60 };

jest
  .mocked(View.prototype.measureInWindow)
  .mockImplementation(answer => answer(layout.x, layout.y, layout.width, layout.height));

const told = new WeakSet<object>();

/** Tells the views that are new where they stand, as some draw or go on only then. */
export function layOut() {
  const waiting = screen.UNSAFE_root.findAll(
    (view: Element) => typeof view.type === 'string' && view.props.onLayout && !told.has(view),
  );
  for (const view of waiting) {
    told.add(view);
    view.props.onLayout({ nativeEvent: { layout }, persist() {} });
  }
}
