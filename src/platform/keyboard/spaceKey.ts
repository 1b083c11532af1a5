/** Lets the space key press what it should. Returns what ends that. */
export function pressWithSpaceKey(): () => void {
  return () => {};
}
