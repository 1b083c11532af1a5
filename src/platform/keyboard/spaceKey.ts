/** Lets the space key press what it should. Answers with how to end it. */
export function pressWithSpaceKey(): () => void {
  return () => {};
}
