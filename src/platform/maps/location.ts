import { type Position, readPosition } from './geolocation';

export type { Position };

/** The middle of the bank's home town. */
export const kingston: Position = { latitude: 18.0101, longitude: -76.7874 };

const earthRadius = 6_371_008.8;

/** Where the customer is now: exact, at most a second old, and known within 20 seconds or rejected. */
export function getPosition(): Promise<Position> {
  return readPosition({ timeout: 20_000, maximumAge: 1_000 });
}

/** Along the earth's surface. */
export function distanceInMetres(from: Position, to: Position): number {
  const [a, b] = [radians(from.latitude), radians(to.latitude)];
  const haversine =
    Math.sin((b - a) / 2) ** 2 +
    Math.cos(a) * Math.cos(b) * Math.sin(radians(to.longitude - from.longitude) / 2) ** 2;
  return 2 * earthRadius * Math.asin(Math.sqrt(Math.min(1, haversine)));
}

/** Opens the way there by car in the phone's maps, from the given place or else from where the phone is. */
export function directionsLink(to: Position, from?: Position): string {
  const query = new URLSearchParams({
    api: '1',
    ...(from && { origin: pair(from) }),
    destination: pair(to),
    travelmode: 'driving',
    dir_action: 'navigate',
  });
  return `https://www.google.com/maps/dir/?${query}`;
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;
const pair = ({ latitude, longitude }: Position) => `${latitude},${longitude}`;
