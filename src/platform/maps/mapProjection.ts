import { dimensions } from '../display/dimensions';
import type { Position } from './location';
import type { Region } from './PlaceMap';

/** How far right of and below the map's middle a place is drawn, in points. */
export function project(place: Position, region: Region): { x: number; y: number } {
  const perDegree = Math.min(
    dimensions.width / region.longitudeDelta,
    dimensions.height / region.latitudeDelta,
  );
  // A degree east is shorter than a degree north, by more the further it is from the equator.
  const narrowing = Math.cos((region.latitude * Math.PI) / 180);
  return {
    x: (place.longitude - region.longitude) * narrowing * perDegree,
    y: (region.latitude - place.latitude) * perDegree,
  };
}
