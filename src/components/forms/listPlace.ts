import { DROPDOWN_MAX_HEIGHT } from '../../shared/theme';
import type { Box } from '../overlays/measureInHost';

export type ListPosition = 'top' | 'bottom' | undefined;

const gap = 5;
const leastRoom = 40;

/**
 * Where a list of this height goes: under its main area, or ending with it where too little room would
 * be left under the list. "top" puts it over the main area.
 */
export function listTop(
  area: Box,
  listHeight: number,
  windowHeight: number,
  position?: ListPosition,
): number {
  const height = Math.min(listHeight, DROPDOWN_MAX_HEIGHT);
  const areaEnd = area.top + area.height;
  const isNearEnd = windowHeight - area.top - height <= leastRoom;

  const top = {
    top: area.top - gap - height,
    bottom: areaEnd + gap,
    automatic: isNearEnd ? areaEnd - height : areaEnd + gap,
  }[position ?? 'automatic'];
  return Math.max(gap, Math.min(top, windowHeight - height - gap));
}
