import { distanceInMetres, type Position } from '@/platform/maps/location';
import type { AtmLocation } from '@/shared/types/tools';

export type NearByAtm = AtmLocation & {
  /** In kilometres, with one decimal. */
  readonly distance: string;
};

const radiusInMetres = 3000;

/** Nearest first; those that seem equally far stay in the bank's order. */
export const getNearByAtms = (atms: readonly AtmLocation[], from: Position): readonly NearByAtm[] =>
  atms
    .map(atm => ({ atm, metres: distanceInMetres(from, atm.coords) }))
    .filter(({ metres }) => metres <= radiusInMetres)
    .map(({ atm, metres }) => ({ ...atm, distance: (metres / 1000).toFixed(1) }))
    .sort((a, b) => Number(a.distance) - Number(b.distance));

const measures = ['accuracy', 'altitude', 'heading', 'latitude', 'longitude'] as const;

export const isLocationChanged = (held: Position | undefined, next: Position): boolean =>
  !held || measures.some(measure => held[measure]?.toFixed(7) !== next[measure]?.toFixed(7));

/** Without a count where the bank hasn't said what there is. */
export function describeNearBy(count: number | undefined): string {
  if (count === undefined) return 'ABMs near you';
  return `${count} ${count > 1 ? 'ABMs' : 'ABM'} near you`;
}
