import type { ReactNode } from 'react';

export type KeyboardRootProps = { children: ReactNode };

/** Stands around the whole app. Only Android's has work to do, and carries the libraries for it. */
export function KeyboardRoot({ children }: KeyboardRootProps) {
  return children;
}
