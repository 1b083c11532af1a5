import { useAppDispatch } from '@/state/hooks';
import type { Thunk } from '@/state/thunk';
import type { LoginActions } from './loginActions';

let provide: (actions: LoginActions) => void;
const provided = new Promise<LoginActions>(resolve => {
  provide = resolve;
});

/** Called by the app's entry, once all that the login's controls open is there. */
export const provideLoginActions = (actions: LoginActions) => provide(actions);

/** Runs what the login's controls do. Its code follows the first drawing; a press before that waits. */
export function useLoginActions() {
  const dispatch = useAppDispatch();
  return async <Result>(choose: (actions: LoginActions) => Thunk<Result>) =>
    dispatch(choose(await provided));
}
