import { flag, type Patch } from './flag';

const all = 'M0 0h30v20H0z';
const saltire = 'M0 0h3.6L30 17.6V20h-3.6L0 2.4zM30 0v2.4L3.6 20H0v-2.4L26.4 0z';
const white = '#ffffff';

function disc(x: number, y: number, radius: number) {
  return `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${radius * 2} 0a${radius} ${radius} 0 1 0 ${-radius * 2} 0z`;
}

function star(x: number, y: number, radius: number, points = 5, depth = 0.4) {
  const corners = Array.from({ length: points * 2 }, (_, corner) => {
    const reach = corner % 2 ? radius * depth : radius;
    const angle = (Math.PI * corner) / points;
    return `${(x + reach * Math.sin(angle)).toFixed(2)} ${(y - reach * Math.cos(angle)).toFixed(2)}`;
  });
  return `M${corners.join('L')}z`;
}

const union: Patch[] = [
  ['#012169', all],
  [white, saltire],
  [
    '#c8102e',
    'M0 0l15 10v1.6L0 1.6zM0 20l15-10v1.6L2.4 20zM30 0L15 10V8.4L27.6 0zM30 20L15 10V8.4l15 10z',
  ],
  [white, 'M11.7 0h6.6v6.7H30v6.6H18.3V20h-6.6v-6.7H0V6.7h11.7z'],
  ['#c8102e', 'M13 0h4v8h13v4H17v8h-4v-8H0V8h13z'],
];

const shield = 'M19 5.5h7v6c0 2.6-1.6 3.9-3.5 4.7c-1.9-.8-3.5-2.1-3.5-4.7z';

/** Each currency's flag, its coat of arms reduced to what can be seen at this size. */
export const flags = {
  ANG: flag([
    ['#002b7f', all],
    ['#f9e814', 'M0 12.5h30V15H0z'],
    [white, star(4, 3.8, 1.6) + star(7.5, 6.8, 2.2)],
  ]),
  AUD: flag(
    [
      ['#012169', all],
      [
        white,
        star(7.5, 15, 2.9, 7, 0.45) +
          star(22.5, 16.6, 1.5, 7, 0.45) +
          star(18.8, 9.2, 1.5, 7, 0.45) +
          star(22.5, 3.6, 1.5, 7, 0.45) +
          star(26, 7.8, 1.5, 7, 0.45) +
          star(24, 11, 0.9),
      ],
    ],
    union,
  ),
  AWG: flag([
    ['#418fde', all],
    ['#ffd100', 'M0 13.3h30v1.1H0zM0 15.6h30v1.1H0z'],
    [white, star(6, 5.5, 4.2, 4, 0.3)],
    ['#e4002b', star(6, 5.5, 3.3, 4, 0.27)],
  ]),
  BBD: flag([
    ['#00267f', all],
    ['#ffc726', 'M10 0h10v20H10z'],
    [
      '#000000',
      'M15 4.3l1 2.4l-.5-.1v5h1.3c.1-2.3.2-3.8.9-5.3l-.6.1l1.7-1.7l.2 2.4l-.4-.4c-.7 1.5-.8 3.7-.8 5.9h-2.3V16h-1v-3.4h-2.3c0-2.2-.1-4.4-.8-5.9l-.4.4l.2-2.4l1.7 1.7l-.6-.1c.7 1.5.8 3 .9 5.3h1.3v-5l-.5.1z',
    ],
  ]),
  BMD: flag(
    [
      ['#c8102e', all],
      [white, shield],
      ['#00843d', 'M19.1 12.5h6.8c-.3 1.9-1.7 3-3.4 3.7c-1.7-.7-3.1-1.8-3.4-3.7z'],
      ['#d4a017', 'M20.5 9h4l-.7 2.5h-2.6z'],
      ['#012169', 'M22.2 6.5h.6V9h-.6zM20.8 11.5h3.4v1h-3.4z'],
    ],
    union,
  ),
  BZD: flag([
    ['#003f87', all],
    ['#ce1126', 'M0 0h30v2H0zM0 18h30v2H0z'],
    [white, disc(15, 10, 6.6)],
    ['#289400', disc(15, 10, 6)],
    [white, disc(15, 10, 5.2)],
    ['#289400', disc(15, 7.3, 1.9)],
    ['#6b4226', 'M14.7 8.5h.6v2h-.6zM11.7 9h1.1v4h-1.1zM17.2 9h1.1v4h-1.1z'],
    ['#ffd83c', 'M13.5 10.5h3v1.8c0 .9-.7 1.4-1.5 1.8c-.8-.4-1.5-.9-1.5-1.8z'],
    ['#003f87', 'M15 10.5h1.5v1.5H15z'],
  ]),
  CAD: flag([
    [white, all],
    ['#d80621', 'M0 0h7.5v20H0zM22.5 0H30v20h-7.5z'],
    [
      '#d80621',
      'M15 3l1.3 2.5l1.5-.8l-.7 3.5l1.8-1.7l.4 1l2-.3l-.7 2l1 .6l-3.5 2.7l.4 1.3l-3.2-.5l.1 3.3h-.8l.1-3.3l-3.2.5l.4-1.3l-3.5-2.7l1-.6l-.7-2l2 .3l.4-1l1.8 1.7l-.7-3.5l1.5.8z',
    ],
  ]),
  EUR: flag([
    ['#003399', all],
    [
      '#ffcc00',
      Array.from({ length: 12 }, (_, hour) => {
        const angle = (Math.PI * hour) / 6;
        return star(15 + 6.5 * Math.sin(angle), 10 - 6.5 * Math.cos(angle), 1.15);
      }).join(''),
    ],
  ]),
  GBP: flag(union),
  JMD: flag([
    ['#009b3a', all],
    ['#000000', 'M0 0l15 10L0 20zM30 0L15 10l15 10z'],
    ['#fed100', saltire],
  ]),
  JPY: flag([
    [white, all],
    ['#bc002d', disc(15, 10, 6)],
  ]),
  KYD: flag(
    [
      ['#012169', all],
      [white, shield],
      ['#c8102e', 'M19 5.5h7v3.2h-7z'],
      ['#ffd100', 'M20.5 6.4h3.6v1.4h-3.6zM21.3 3.8h2.4v1h-2.4z'],
      ['#0072ce', 'M19 10h7v1h-7zM19.2 12.2h6.6l-.4 1h-5.8zM20.4 14.3h4.2l-1 1h-2.2z'],
      ['#00843d', star(20.9, 9.9, 0.9) + star(24.1, 9.9, 0.9) + star(22.5, 12.8, 0.9)],
    ],
    union,
  ),
  TTD: flag([
    ['#da1a35', all],
    [white, 'M0 0h9.2L30 20h-9.2z'],
    ['#000000', 'M1.6 0h6L28.4 20h-6z'],
  ]),
  USD: flag([
    ['#b31942', all],
    [
      white,
      [1, 3, 5, 7, 9, 11]
        .map(stripe => `M0 ${((stripe * 20) / 13).toFixed(2)}h30v1.54H0z`)
        .join(''),
    ],
    ['#0a3161', 'M0 0h12v10.77H0z'],
    [
      white,
      [0, 1, 2, 3, 4, 5, 6, 7, 8]
        .flatMap(row =>
          Array.from({ length: row % 2 ? 5 : 6 }, (_, place) =>
            star((row % 2 ? 2 : 1) + place * 2, 1.08 * (row + 1), 0.55),
          ),
        )
        .join(''),
    ],
  ]),
  XCD: flag([
    ['#cfe8b4', all],
    ['#1d7a44', disc(15, 10, 7)],
    [white, disc(15, 10, 4.6)],
    ['#f28c28', disc(15, 10, 3.2)],
  ]),
  /** For a currency without a flag: a plain globe. */
  default: flag([
    ['#e7edf1', all],
    ['#9ba4b2', disc(15, 10, 6.5)],
    [
      '#e7edf1',
      'M14.4 4.7v4.7h-2.8c.2-2 1.2-3.7 2.8-4.7zM15.6 4.7c1.6 1 2.6 2.7 2.8 4.7h-2.8zM11.6 10.6h2.8v4.7c-1.6-1-2.6-2.7-2.8-4.7zM15.6 10.6h2.8c-.2 2-1.2 3.7-2.8 4.7zM12 5.4c-1 1-1.5 2.4-1.6 4H9.7c.2-1.7 1-3.1 2.3-4zM18 5.4c1.3.9 2.1 2.3 2.3 4h-.7c-.1-1.6-.6-3-1.6-4zM9.7 10.6h.7c.1 1.6.6 3 1.6 4c-1.3-.9-2.1-2.3-2.3-4zM19.6 10.6h.7c-.2 1.7-1 3.1-2.3 4c1-1 1.5-2.4 1.6-4z',
    ],
  ]),
};
