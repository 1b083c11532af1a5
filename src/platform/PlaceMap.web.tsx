import type { PlaceMapProps } from './PlaceMap';

export function PlaceMap(_props: PlaceMapProps) {
  return null;
}
