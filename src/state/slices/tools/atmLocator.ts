import type { AtmRecord } from '@/shared/types/tools';
import { actionTypes } from '../../actionTypes';
import { listOf } from '../../listOf';
import { slice } from '../../slice';

/** A machine or branch as the map shows it. */
export type AtmLocation = Omit<AtmRecord, 'latitude' | 'longitude'> & {
  readonly types: readonly string[];
  readonly coords: { readonly latitude: number; readonly longitude: number };
};

/** Reads the kinds and the place of each location that the bank lists. */
export const extractCoords = (locations: readonly AtmRecord[]): readonly AtmLocation[] =>
  locations.map(({ latitude, longitude, ...location }) => ({
    ...location,
    types: location.branchType ? location.branchType.split('|') : [],
    coords: {
      latitude: Number.parseFloat(String(latitude)),
      longitude: Number.parseFloat(String(longitude)),
    },
  }));

const noAtms: readonly AtmLocation[] = [];

export const atmLocator = slice(
  { isFetching: false, atms: noAtms },
  {
    [actionTypes.GET_ATMS_REQUEST]: () => ({ isFetching: true }),
    [actionTypes.GET_ATMS_SUCCESS]: (atms: readonly AtmLocation[]) => ({
      isFetching: false,
      atms: listOf(atms),
    }),
    [actionTypes.GET_ATMS_FAILURE]: () => ({ isFetching: false, atms: noAtms }),
  },
);
