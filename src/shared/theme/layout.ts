import { dimensions } from '@/platform/display/dimensions';

/** Sizes are drawn for this screen and scaled to the one in hand. */
const reference = { width: 360, height: 640 };

export const getHeightPercentage = (value: number): number =>
  (value / reference.height) * dimensions.height;

export const getWidthPercentage = (value: number): number =>
  (value / reference.width) * dimensions.width;

/** The corner radius that makes a shape of this design height fully round. */
export const getRadius = (value: number): number => getHeightPercentage(value) / 2;

export const getShape = (size = 0) => ({
  ROUND: getRadius(size),
  ROUNDED_RECTANGLE: getHeightPercentage(5),
});
