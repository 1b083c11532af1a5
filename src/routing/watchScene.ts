import { router } from './router';

let moves = 0;
router.moves.listen(() => {
  moves += 1;
});

/** Says whether the customer has left the present scene since, even if they have opened it again. */
export function watchScene(): () => boolean {
  const [scene, movesBefore] = [router.getCurrentRoute(), moves];
  // Phones report a move only once it is drawn.
  return () => moves !== movesBefore || router.getCurrentRoute() !== scene;
}
