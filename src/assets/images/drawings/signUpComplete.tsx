import { Circle, G, Rect } from 'react-native-svg';
import { drawing } from '../drawing';
import { ink } from '../ink';
import { Mark } from './parts/Mark';
import { Phone } from './parts/Phone';
import { Sign } from './parts/Sign';
import { Stage } from './parts/Stage';

export const signUpComplete = drawing(360, 260, () => (
  <Stage>
    <Phone at="translate(130 40)" screen={ink.blue}>
      <Mark at="translate(20 24) scale(0.565)" letters={ink.white} peak={ink.white} />
      <Circle cx={44} cy={104} r={29} fill={ink.white} />
      <Sign name="tick" x={44} y={104} size={40} color={ink.green} weight={3.4} />
    </Phone>
    <Confetti />
  </Stage>
));

const confetti: [x: number, y: number, turn: number, color: string][] = [
  [62, 60, 20, ink.amber],
  [96, 30, -30, ink.sky],
  [84, 118, 45, ink.green],
  [56, 172, 10, ink.blue],
  [108, 190, -20, ink.amber],
  [262, 28, 35, ink.amber],
  [300, 66, -15, ink.blue],
  [272, 110, 25, ink.orange],
  [310, 150, -40, ink.sky],
  [264, 190, 15, ink.green],
];

function Confetti() {
  return (
    <G>
      {confetti.map(([x, y, turn, color]) => (
        <Rect
          key={x}
          width={16}
          height={6}
          rx={3}
          fill={color}
          transform={`translate(${x} ${y}) rotate(${turn})`}
        />
      ))}
    </G>
  );
}
