import { useDispatch } from 'react-redux';
import { type Actions, getAllActions } from '../state/actions/allActions';
import type { AppDispatch } from '../state/thunk';

/** Every action of the app, ready to be called. Only for code that is loaded after the login. */
export const useActions = (): Actions => getAllActions(useDispatch<AppDispatch>());
