import type { Position, PositionOptions } from './geolocation';

export function readPosition(options: PositionOptions): Promise<Position> {
  return new Promise((resolve, reject) => {
    if (!navigator.geolocation) return reject(new Error('This browser tells no position'));
    navigator.geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, {
      ...options,
      enableHighAccuracy: true,
    });
  });
}
