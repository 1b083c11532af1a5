import type { Box } from '../overlays/measureInHost';

const gap = 5;

/** Where a list of this height goes: under its main area, else ending with it, but never below the window. */
export function listTop(area: Box, height: number, windowHeight: number): number {
  const areaEnd = area.top + area.height;
  const fitsBelow = areaEnd + gap + height + gap <= windowHeight;
  return fitsBelow ? areaEnd + gap : Math.max(gap, Math.min(areaEnd, windowHeight - gap) - height);
}
