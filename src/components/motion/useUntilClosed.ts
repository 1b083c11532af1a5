import { useEffect, useState } from 'react';

/** True while something is open, and for as long as it takes to close. */
export function useUntilClosed(isOpen: boolean, closingTime: number): boolean {
  const [isShown, setIsShown] = useState(isOpen);
  if (isOpen && !isShown) setIsShown(true);

  useEffect(() => {
    if (isOpen) return;
    const closed = setTimeout(() => setIsShown(false), closingTime);
    return () => clearTimeout(closed);
  }, [isOpen, closingTime]);

  return isShown;
}
