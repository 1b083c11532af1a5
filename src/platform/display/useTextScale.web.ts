import { developmentSettings } from '../developmentSettings';

/** A browser enlarges the whole page, not its text alone. */
export const useTextScale = (): number => developmentSettings().textScale ?? 1;
