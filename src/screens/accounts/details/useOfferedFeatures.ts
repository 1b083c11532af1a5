import { useEffect, useState } from 'react';
import type { FeatureName } from '@/shared/appFeatures';
import { getToggledFeatures } from '@/state/actions/configuration/features';
import { known } from '@/state/actions/load';
import { useAppDispatch, useAppStore } from '@/state/hooks';
import { selectIsFeatureOffered } from '@/state/selectors/features';

/**
 * Which features the open account offers. What the bank tells later moves nothing under a finger: until it
 * has spoken every feature is offered, and asked for when it is pressed.
 */
export function useOfferedFeatures(): (feature: FeatureName) => boolean {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const [atOpening] = useState(() => ({ appFeatures: getState().appFeatures }));
  useEffect(() => void dispatch(known(getToggledFeatures)), [dispatch]);

  return feature => selectIsFeatureOffered(atOpening, feature);
}
