/*
 * Builds the fixed list of branches and machines that getAtms answers with. Two tables hold the
 * places as short tuples, and listed turns a tuple into an AtmRecord, adding the type that its
 * table stands for. This happens once, when the module loads, so callers share one array.
 */
import type { AtmRecord } from '@/shared/types/tools';

/**
 * The order of the four values counts, because listed reads them by index. Latitude and longitude
 * are both plain numbers, so the compiler can't notice when they are swapped.
 */
type Place = readonly [name: string, street: string, latitude: number, longitude: number];

/**
 * Every row here is listed as 'Branch|ABM', so a place that has only a machine belongs in the
 * table below.
 */
const branches: readonly Place[] = [
  ['New Kingston Branch', '32 Trafalgar Road, Kingston 10', 18.0087, -76.7858],
  ['Knutsford Boulevard Branch', '54 Knutsford Boulevard, Kingston 5', 18.0062, -76.7873],
  ['Half Way Tree Branch', '6 Constant Spring Road, Kingston 10', 18.0124, -76.7977],
  ['Cross Roads Branch', '91 Slipe Road, Kingston 5', 17.9928, -76.7879],
  ['Liguanea Branch', '134 Old Hope Road, Kingston 6', 18.0196, -76.7689],
  ['UWI Mona Branch', 'Ring Road, Mona Campus, Kingston 7', 18.0059, -76.7471],
  ['King Street Branch', '37 King Street, Kingston', 17.9694, -76.7932],
  ['Duke Street Branch', '28 Duke Street, Kingston', 17.9713, -76.7893],
  ['Constant Spring Branch', '172 Constant Spring Road, Kingston 8', 18.0412, -76.7954],
  ['Manor Park Branch', '184 Constant Spring Road, Kingston 8', 18.0506, -76.7902],
  ['Hilltop Branch', '12 Stony Hill Road, Kingston 8', 18.0793, -76.7868],
  ['Portmore Branch', 'Shop 15, Portmore Pines Plaza, Portmore', 17.9574, -76.8765],
  ['Spanish Town Branch', '22 Burke Road, Spanish Town', 17.9958, -76.9541],
  ['Old Harbour Branch', '4 South Street, Old Harbour', 17.9409, -77.1087],
  ['Linstead Branch', '29 King Street, Linstead', 18.1369, -77.0317],
  ['May Pen Branch', '41 Main Street, May Pen', 17.9647, -77.2436],
  ['Mandeville Branch', '9 Manchester Road, Mandeville', 18.0414, -77.5053],
  ['Santa Cruz Branch', '77 Main Street, Santa Cruz', 18.0528, -77.6994],
  ['Black River Branch', '18 High Street, Black River', 18.0259, -77.8487],
  ['Savanna-la-Mar Branch', '63 Great George Street, Savanna-la-Mar', 18.2188, -78.1334],
  ['Negril Branch', 'Shop 3, Sunshine Village, Negril', 18.2676, -78.3468],
  ['Montego Bay Branch', '14 Sam Sharpe Square, Montego Bay', 18.4711, -77.9213],
  ['Falmouth Branch', '5 Water Square, Falmouth', 18.4932, -77.6561],
  ['Ocho Rios Branch', '40 Main Street, Ocho Rios', 18.4074, -77.1031],
  ['Port Maria Branch', '8 Stennett Street, Port Maria', 18.3692, -76.8894],
  ['Port Antonio Branch', '11 Harbour Street, Port Antonio', 18.1764, -76.4512],
  ['Morant Bay Branch', '25 Queen Street, Morant Bay', 17.8812, -76.4083],
];

const machines: readonly Place[] = [
  ['Emancipation Park ABM', 'Knutsford Boulevard, Kingston 5', 18.0041, -76.7889],
  ['Hope Road Service Station ABM', '58 Hope Road, Kingston 6', 18.0179, -76.7806],
  ['Barbican Square ABM', '29 East Kings House Road, Kingston 6', 18.0275, -76.7738],
  ['Norman Manley Airport ABM', 'Departures, Palisadoes, Kingston', 17.9379, -76.7794],
  ['Sangster Airport ABM', 'Arrivals, Montego Bay', 18.4996, -77.9137],
];

/**
 * Takes the type first and the place second, so that one call per table gives map its callback.
 * The record carries coordinates as text: 18.0087 and -76.7858 become '18.0087' and '-76.7858'.
 */
const listed =
  (branchType: string) =>
  (place: Place): AtmRecord => ({
    branchName: place[0],
    branchStreetName: place[1],
    branchType,
    latitude: String(place[2]),
    longitude: String(place[3]),
  });

/**
 * Branches come first, then machines, each in the order of its table; nothing here sorts by
 * distance or name.
 */
export const places: readonly AtmRecord[] = [
  ...branches.map(listed('Branch|ABM')),
  ...machines.map(listed('ABM')),
];
