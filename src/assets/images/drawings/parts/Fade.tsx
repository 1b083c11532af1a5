import type { ReactNode } from 'react';
import { useId } from 'react';
import { Defs, LinearGradient, Stop } from 'react-native-svg';

/** A colour that runs from one to another; `children` gets it as a fill. */
export function Fade({
  from,
  to,
  children,
}: {
  from: string;
  to: string;
  children: (fill: string) => ReactNode;
}) {
  const id = useId();
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0.25" y2="1">
          <Stop offset="0" stopColor={from} />
          <Stop offset="1" stopColor={to} />
        </LinearGradient>
      </Defs>
      {children(`url(#${id})`)}
    </>
  );
}
