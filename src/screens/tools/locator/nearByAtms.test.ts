/*
 * Checks the choice and order of near places, the test for a new position and the wording of the
 * count. The places pass through `extractCoords` first, so they arrive in the form the app uses.
 */
import { extractCoords } from '@/state/actions/tools/getAtms';
import { describeNearBy, getNearByAtms, isLocationChanged } from './nearByAtms';

const here = { latitude: 18, longitude: -76.8, accuracy: 5 };
const metresInADegree = 111_195;

/**
 * Only the latitude differs from `here`, so the distance is simply the metres asked for.
 */
const north = (branchName: string, metres: number) => ({
  branchName,
  branchStreetName: '',
  branchType: '',
  latitude: String(here.latitude + metres / metresInADegree),
  longitude: String(here.longitude),
});

// 1240 and 1160 metres both round to "1.2", so the one listed first stays first though it is
// farther. 3010 is left out although it would round to "3.0", as the limit applies to the
// unrounded metres.
test('places within 3 km come nearest first, and in the bank’s order where they seem equally far', () => {
  const atms = extractCoords([
    north('beyond', 3010),
    north('at the edge', 2990),
    north('listed first', 1240),
    north('listed second', 1160),
    { ...north('nowhere', 0), latitude: '' },
    north('next door', 20),
  ]);
  expect(getNearByAtms(atms, here).map(atm => [atm.branchName, atm.distance])).toEqual([
    ['next door', '0.0'],
    ['listed first', '1.2'],
    ['listed second', '1.2'],
    ['at the edge', '3.0'],
  ]);
});

// Seven decimals are compared: 18.00000004 rounds to 18.0000000 and counts as unmoved, while
// 18.000001 does not.
test.each([
  ['the first', undefined, true],
  ['the same but for the eighth decimal', { ...here, latitude: 18.000_000_04 }, false],
  ['a step away', { ...here, latitude: 18.000_001 }, true],
  ['known better', { ...here, accuracy: 500 }, true],
])('whether a position is new: %s', (_, held, isNew) =>
  expect(isLocationChanged(held, here)).toBe(isNew),
);

test.each([
  [0, '0 ABM near you'],
  [1, '1 ABM near you'],
  [2, '2 ABMs near you'],
])('%i places are counted', (count, title) => expect(describeNearBy(count)).toBe(title));
