import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';

export type Position = {
  latitude: number;
  longitude: number;
  accuracy?: number | null;
  altitude?: number | null;
  heading?: number | null;
};

/** Both in milliseconds. */
export type PositionOptions = { timeout: number; maximumAge: number };

/** In metres: what a satellite fix reaches and a cell tower doesn't. */
const accurate = 50;

/** Only a browser can be told where it is; a phone goes on with its true position. */
export function playPosition(_position: Position): void {}

/** Where the phone is. Rejects when it isn't allowed to say, or doesn't know in time. */
export async function readPosition({ timeout, maximumAge }: PositionOptions): Promise<Position> {
  const recent = { maxAge: maximumAge, requiredAccuracy: accurate };
  const known = await getLastKnownPositionAsync(recent).catch(() => null);
  if (known) return known.coords;

  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The position took too long')), timeout);
  });
  try {
    const found = await Promise.race([
      getCurrentPositionAsync({ accuracy: Accuracy.High }),
      tooLate,
    ]);
    return found.coords;
  } finally {
    clearTimeout(timer);
  }
}
