import type { ReactNode } from 'react';

export type PhoneFrameProps = { children: ReactNode };

/** A phone is its own frame; in a wide browser window the whole app stands in one, overlays included. */
export function PhoneFrame({ children }: PhoneFrameProps) {
  return children;
}
