import { router } from './router';

/** Says whether the customer has left the present scene since, even if they have opened it again. */
export function watchScene(): () => boolean {
  const opening = router.getCurrentKey();
  return () => router.getCurrentKey() !== opening;
}
