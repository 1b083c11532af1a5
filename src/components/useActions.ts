import { type Actions, getAllActions } from '@/state/actions/allActions';
import { useAppDispatch } from '@/state/hooks';

/** Every action of the app, ready to be called. */
export const useActions = (): Actions => getAllActions(useAppDispatch());
