import type { ImageComponent } from './ImageComponent';
import { images } from './images';

/** The flag of a currency by its code; a globe for one that has none. */
export const getFlag = (code: string): ImageComponent => images.flags[code] ?? images.flags.default;
