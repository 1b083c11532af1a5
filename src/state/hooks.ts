import { useDispatch, useSelector, useStore } from 'react-redux';
import type { FeatureName } from '@/shared/appFeatures';
import type { AppState } from './rootReducer';
import { selectIsFeatureAvailable } from './selectors/features';
import type { AppStore } from './store';

export const useAppSelector = useSelector.withTypes<AppState>();
export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();
export const useAppStore = useStore.withTypes<AppStore>();

/** Without a connection no order can be given; the error bar says why. */
export const useIsOffline = () => useAppSelector(state => !state.global.isDeviceOnline);

export const useIsFeatureAvailable = (feature: FeatureName): boolean =>
  useAppSelector(state => selectIsFeatureAvailable(state, feature));
