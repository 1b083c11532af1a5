import { Dimensions, useWindowDimensions } from 'react-native';
import type { Size } from './dimensions';

const widestPhone = 500;
const phone: Size = { width: 390, height: 844 };

/** The whole window, or a phone's frame in one that is wider than any phone. */
export function sizeIn({ width, height }: Size): Size {
  if (width <= widestPhone) return { width, height };
  return { width: phone.width, height: Math.min(phone.height, height) };
}

const browserWindow = Dimensions.get('window');

export const dimensions = sizeIn(browserWindow);

export const isFramed = dimensions.width < browserWindow.width;

/** The frame keeps its size; an app without one fills the window. */
export function useDimensions(): Size {
  const { width, height } = useWindowDimensions();
  return isFramed ? dimensions : { width, height };
}
