import { useDispatch, useStore } from 'react-redux';
import { router } from '../navigation/router';
import type { AppState } from '../state/rootReducer';
import type { AppDispatch, StoreTools } from '../state/thunk';

/** What the actions of menus, dialogs and headers may use. */
export type Tools = StoreTools & { readonly router: typeof router };

export function useTools(): Tools {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<AppState>();
  return { dispatch, getState, router };
}
