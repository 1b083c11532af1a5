import { useEffect, useState } from 'react';

/** Whether so many milliseconds have passed since this appeared, or since the value last changed. */
export function useHasPassed(time: number, value: string | number = 0): boolean {
  const [settled, setSettled] = useState<string | number>();

  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), time);
    return () => {
      clearTimeout(timer);
      setSettled(undefined);
    };
  }, [value, time]);

  return settled === value;
}
