import type { Box } from '../overlays/measureInHost';

/** What the phone's own bars and its keyboard leave of the window. */
type FreeSpace = { readonly top: number; readonly bottom: number };

const gap = 5;

/** Where a list of this height goes: under its main area, else ending with it, but within the free space. */
export function listTop(area: Box, height: number, free: FreeSpace): number {
  const areaEnd = area.top + area.height;
  const fitsBelow = areaEnd + gap + height + gap <= free.bottom;
  if (fitsBelow) return areaEnd + gap;
  return Math.max(free.top + gap, Math.min(areaEnd, free.bottom - gap) - height);
}
