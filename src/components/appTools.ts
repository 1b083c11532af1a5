import { router } from '@/routing/router';
import { useAppDispatch, useAppStore } from '@/state/hooks';
import type { StoreTools } from '@/state/thunk';

/** What the actions of menus, dialogs and headers may use. */
export type AppTools = StoreTools & { readonly router: typeof router };

export function useAppTools(): AppTools {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  return { dispatch, getState, router };
}
