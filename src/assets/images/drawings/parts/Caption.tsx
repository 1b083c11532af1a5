import { Text } from 'react-native-svg';
import { ink } from '../../ink';

/** Text inside a picture, in the phone's own letters. */
export function Caption({
  text,
  x,
  y,
  size,
  color = ink.navy,
  weight = '400',
  anchor = 'start',
}: {
  text: string;
  x: number;
  y: number;
  size: number;
  color?: string;
  weight?: '400' | '600' | '700';
  anchor?: 'start' | 'middle' | 'end';
}) {
  return (
    <Text
      x={x}
      y={y}
      fill={color}
      fontFamily="system-ui, sans-serif"
      fontSize={size}
      fontWeight={weight}
      textAnchor={anchor}
    >
      {text}
    </Text>
  );
}
