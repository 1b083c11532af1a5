import { G, Path } from 'react-native-svg';

/** How wide each letter is, and its line: on a baseline at 15, small letters 10 high. */
const letters: Record<string, [width: number, line: string]> = {
  a: [10, 'M10 5v10M10 10a5 5 0 1 0-10 0a5 5 0 1 0 10 0'],
  b: [10, 'M0 0v15M0 10a5 5 0 1 0 10 0a5 5 0 1 0-10 0'],
  c: [8.5, 'M8.5 6.4a5 5 0 1 0 0 7.2'],
  e: [10, 'M0 10h10a5 5 0 1 0-1.6 3.7'],
  i: [0, 'M0 5v10M0 .5v.01'],
  k: [8, 'M0 0v15M7.6 5L0 11.2M3.2 8.6L8 15'],
  l: [0, 'M0 0v15'],
  m: [16, 'M0 15V5M0 9a4 4 0 0 1 8 0v6M8 9a4 4 0 0 1 8 0v6'],
  n: [9, 'M0 15V5M0 9.5a4.5 4.5 0 0 1 9 0V15'],
  o: [10, 'M10 10a5 5 0 1 0-10 0a5 5 0 1 0 10 0'],
  p: [10, 'M0 5v15M0 10a5 5 0 1 0 10 0a5 5 0 1 0-10 0'],
  r: [5, 'M0 15V5M0 10a5 5 0 0 1 5-5'],
  s: [
    7.5,
    'M7 6.6C6.4 5.6 5.2 5 3.8 5C2 5 .7 6 .7 7.4c0 3.3 6.8 1.8 6.8 5.1c0 1.5-1.5 2.5-3.6 2.5c-1.7 0-3.1-.7-3.9-1.8',
  ],
  t: [6, 'M2.5 1v10.5A3.5 3.5 0 0 0 6 15M0 5h6'],
  u: [9, 'M0 5v5.5a4.5 4.5 0 0 0 9 0V5M9 5v10'],
  v: [9, 'M0 5l4.5 10L9 5'],
  x: [8, 'M0 5l8 10M8 5L0 15'],
  z: [8, 'M0 5h8L0 15h8'],
};

const gap = 3.6;

interface Props {
  text: string;
  /** The left end of the baseline. */
  x: number;
  y: number;
  /** How high a small letter is. */
  size: number;
  color: string;
  weight?: number;
}

/** A brand's name in the family's own letters, the same on every phone. */
export function Lettering({ text, x, y, size, color, weight = 2.2 }: Props) {
  const scale = size / 10;
  return (
    <G
      transform={`translate(${x} ${y - 15 * scale}) scale(${scale})`}
      fill="none"
      stroke={color}
      strokeWidth={weight}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {placed(text, weight).map(({ line, left }) => (
        <Path key={left} d={line} transform={`translate(${left} 0)`} />
      ))}
    </G>
  );
}

function placed(text: string, weight: number) {
  let left = weight / 2;
  return [...text].map(character => {
    const [width, line] = letters[character] ?? [0, ''];
    const place = { line, left };
    left += width + gap + weight * 0.3;
    return place;
  });
}
