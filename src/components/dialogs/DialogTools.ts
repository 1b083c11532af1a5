import { useDispatch, useStore } from 'react-redux';
import { router } from '../../navigation/router';
import type { AppState } from '../../state/rootReducer';
import type { AppDispatch } from '../../state/thunk';

/** What a dialog's actions may use. */
export type DialogTools = {
  readonly dispatch: AppDispatch;
  readonly getState: () => AppState;
  readonly router: typeof router;
};

export function useDialogTools(): DialogTools {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<AppState>();
  return { dispatch, getState, router };
}
