import { Circle, G, Path } from 'react-native-svg';

interface Letter {
  width: number;
  line?: string;
  dot?: [number, number];
}

/** Letters of one line width on a baseline at 15, small letters 10 high. */
const letters: Record<string, Letter> = {
  ' ': { width: 5 },
  a: { width: 10, line: 'M10 5v10M10 10a5 5 0 1 0-10 0a5 5 0 1 0 10 0' },
  b: { width: 10, line: 'M0 0v15M0 10a5 5 0 1 0 10 0a5 5 0 1 0-10 0' },
  c: { width: 8.5, line: 'M8.5 6.4a5 5 0 1 0 0 7.2' },
  d: { width: 10, line: 'M10 0v15M10 10a5 5 0 1 0-10 0a5 5 0 1 0 10 0' },
  e: { width: 10, line: 'M0 10h10a5 5 0 1 0-1.6 3.7' },
  i: { width: 0, line: 'M0 5v10', dot: [0, 0.6] },
  k: { width: 8, line: 'M0 0v15M7.6 5L0 11.2M3.2 8.6L8 15' },
  l: { width: 0, line: 'M0 0v15' },
  m: { width: 16, line: 'M0 15V5M0 9a4 4 0 0 1 8 0v6M8 9a4 4 0 0 1 8 0v6' },
  n: { width: 9, line: 'M0 15V5M0 9.5a4.5 4.5 0 0 1 9 0V15' },
  o: { width: 10, line: 'M10 10a5 5 0 1 0-10 0a5 5 0 1 0 10 0' },
  p: { width: 10, line: 'M0 5v15M0 10a5 5 0 1 0 10 0a5 5 0 1 0-10 0' },
  r: { width: 5, line: 'M0 15V5M0 10a5 5 0 0 1 5-5' },
  s: {
    width: 7.5,
    line: 'M7 6.6C6.4 5.6 5.2 5 3.8 5C2 5 .7 6 .7 7.4c0 3.3 6.8 1.8 6.8 5.1c0 1.5-1.5 2.5-3.6 2.5c-1.7 0-3.1-.7-3.9-1.8',
  },
  t: { width: 6, line: 'M2.5 1v10.5A3.5 3.5 0 0 0 6 15M0 5h6' },
  u: { width: 9, line: 'M0 5v5.5a4.5 4.5 0 0 0 9 0V5M9 5v10' },
  v: { width: 9, line: 'M0 5l4.5 10L9 5' },
  x: { width: 8, line: 'M0 5l8 10M8 5L0 15' },
  z: { width: 8, line: 'M0 5h8L0 15h8' },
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
      {placed(text, weight).map(({ letter, left, key }) => (
        <G key={key} transform={`translate(${left} 0)`}>
          {letter.line && <Path d={letter.line} />}
          {letter.dot && (
            <Circle
              cx={letter.dot[0]}
              cy={letter.dot[1]}
              r={weight * 0.7}
              fill={color}
              stroke="none"
            />
          )}
        </G>
      ))}
    </G>
  );
}

function placed(text: string, weight: number) {
  let next = weight / 2;
  return [...text].map((character, position) => {
    const letter = letters[character] ?? { width: 0 };
    const left = next;
    next += letter.width + gap + weight * 0.3;
    return { letter, left, key: `${character}${position}` };
  });
}
