/*
 * Checks the distances and the directions link, and two ways through the phone's readPosition:
 * giving up after the time-out, and using a recent position at once. The mocked library knows no
 * last position unless a test gives it one.
 */
import { getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';
import { directionsLink, distanceInMetres } from './location';

jest.mock('expo-location', () => ({
  Accuracy: { High: 4 },
  getCurrentPositionAsync: jest.fn(),
  getLastKnownPositionAsync: jest.fn(async () => null),
}));

const { readPosition } = jest.requireActual<typeof import('./geolocation')>('./geolocation?phone');

const kingston = { latitude: 17.9712, longitude: -76.7928 };
const montegoBay = { latitude: 18.4762, longitude: -77.8939 };

// Over the date line the longitudes differ by -359 degrees, yet the squared sine of half that
// equals the one for 1 degree, hence about 111,195 metres and not a way round the world.
test.each([
  ['across the island', kingston, montegoBay, 129_100],
  ['the same place', kingston, kingston, 0],
  [
    'over the date line',
    { latitude: 0, longitude: 179.5 },
    { latitude: 0, longitude: -179.5 },
    111_195,
  ],
])('%s', (_, from, to, metres) => {
  expect(Math.abs(distanceInMetres(from, to) - metres)).toBeLessThan(100);
});

test('directions start where the phone is unless a place is given', () => {
  const from = new URL(directionsLink(montegoBay, kingston)).searchParams;
  expect(Object.fromEntries(from)).toEqual({
    api: '1',
    origin: '17.9712,-76.7928',
    destination: '18.4762,-77.8939',
    travelmode: 'driving',
    dir_action: 'navigate',
  });
  expect(directionsLink(montegoBay)).not.toContain('origin');
});

test('a phone that never finds its position is given up after the time-out', async () => {
  jest.useFakeTimers();
  // Never settles, so only the timer can end the race.
  jest.mocked(getCurrentPositionAsync).mockReturnValue(new Promise(() => {}));
  const position = readPosition({ timeout: 20_000, maximumAge: 1_000 });
  // Listens before the clock moves, or the rejection would come with nobody to handle it.
  const outcome = expect(position).rejects.toThrow('too long');
  // The async form lets the lookup of the last known position finish first, as the timer is set
  // only after it.
  await jest.advanceTimersByTimeAsync(20_000);
  await outcome;
  jest.useRealTimers();
});

test('a position of the last second is used as it is', async () => {
  const coords = {
    ...kingston,
    accuracy: 5,
    altitude: 9,
    heading: 0,
    speed: 0,
    altitudeAccuracy: 1,
  };
  // Holds for one call only.
  jest.mocked(getLastKnownPositionAsync).mockResolvedValueOnce({ coords, timestamp: 1 });
  // The very same object comes back, and the 1 ms time-out plays no part because its timer is
  // never set.
  await expect(readPosition({ timeout: 1, maximumAge: 1_000 })).resolves.toBe(coords);
});
