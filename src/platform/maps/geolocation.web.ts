/*
 * Answers with the position given to playPosition, if there is one, and otherwise asks the
 * browser.
 */
import type { Position, PositionOptions } from './geolocation';

let played: Position | undefined;

export function playPosition(position: Position): void {
  played = position;
}

export function readPosition(options: PositionOptions): Promise<Position> {
  // A played position wins at once, whatever the options say.
  if (played) return Promise.resolve(played);
  return new Promise((resolve, reject) => {
    if (!navigator.geolocation) return reject(new Error('This browser tells no position'));
    // The options carry the browser's own names, so they pass through unchanged.
    navigator.geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, {
      ...options,
      enableHighAccuracy: true,
    });
  });
}
