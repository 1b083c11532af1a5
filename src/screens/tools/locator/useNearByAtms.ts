import { useRef, useState } from 'react';
import { directionsLink, type Position } from '@/platform/maps/location';
import { opening } from '@/platform/otherApps/opening';
import { logEvent } from '@/shared/analytics/analytics';
import { getAtms } from '@/state/actions/tools/getAtms';
import { useAppDispatch } from '@/state/hooks';
import { getNearByAtms, isLocationChanged, type NearByAtm } from './nearByAtms';

/** The places around the customer, loaded once it is known where they are. */
export function useNearByAtms(onLoaded: (position: Position) => void) {
  const dispatch = useAppDispatch();
  const held = useRef<Position>(undefined);
  const [nearByAtms, setNearByAtms] = useState<readonly NearByAtm[]>([]);
  const [hasFailed, setHasFailed] = useState(false);

  async function reload() {
    if (!held.current) return;
    const outcome = await dispatch(getAtms());
    setHasFailed(!outcome.ok);
    if (!outcome.ok) return;
    // Read only now, as a better position may have come meanwhile.
    setNearByAtms(getNearByAtms(outcome.data, held.current));
    onLoaded(held.current);
  }

  function loadAtms(position: Position) {
    if (!isLocationChanged(held.current, position)) return;
    held.current = position;
    void reload();
  }

  return {
    nearByAtms,
    hasFailed,
    reload,
    loadAtms,
    /** The map reports every step, but the list doesn't change under the customer's finger. */
    onUserLocationChange(position: Position) {
      if (!held.current) loadAtms(position);
    },
    getDirectionTo(atm: NearByAtm) {
      logEvent('Get_ABM_Directions_Tapped');
      void opening.address(directionsLink(atm.coords, held.current));
    },
  };
}
