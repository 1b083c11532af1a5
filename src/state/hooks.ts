import { useDispatch, useSelector, useStore } from 'react-redux';
import type { AppState } from './rootReducer';
import type { AppStore } from './store';

export const useAppSelector = useSelector.withTypes<AppState>();
export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();
export const useAppStore = useStore.withTypes<AppStore>();
