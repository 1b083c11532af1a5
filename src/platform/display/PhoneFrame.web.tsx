import { SafeAreaProvider } from 'react-native-safe-area-context';
import { dimensions, isFramed } from './dimensions.web';
import type { PhoneFrameProps } from './PhoneFrame';

// What reaches past the screen's edge is cut off for good: hidden only, the focus could move the page there.
const screen = '#root { overflow: clip; }';

// The page's body is the frame: whatever is drawn on the page, at a fixed place too, stays inside it.
const frame = `
:root {
  background: radial-gradient(circle at 50% 35%, #f3f7fa, #c9d8e4) fixed;
}
:root > body {
  position: absolute;
  inset: 0;
  /* In a window that is too low the foot is out of reach, never the head. */
  margin: max(0px, (100vh - ${dimensions.height}px) / 2) auto;
  width: ${dimensions.width}px;
  height: ${dimensions.height}px;
  contain: layout paint;
  border-radius: 28px;
  background: #fff;
  box-shadow: 0 0 0 1px #0b2f4d26, 0 30px 70px -10px #0b2f4d66;
}
:root > body * {
  scrollbar-width: none;
}`;

// Without these the app would be drawn only after the page has been measured.
const wholeFrame = {
  frame: { x: 0, y: 0, ...dimensions },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export function PhoneFrame({ children }: PhoneFrameProps) {
  return (
    <>
      <style href="phone-frame" precedence="app">
        {isFramed ? screen + frame : screen}
      </style>
      <SafeAreaProvider initialMetrics={wholeFrame}>{children}</SafeAreaProvider>
    </>
  );
}
