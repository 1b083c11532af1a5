import type { AtmLocation, AtmRecord } from '@/shared/types/tools';
import { requestTypes } from '../../actionTypes';
import { load } from '../load';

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

/** Loads all of the bank's machines and branches. A failure brings no message. */
export const getAtms = load(requestTypes('GET_ATMS'), async api =>
  extractCoords(await api.getAtms()),
);
