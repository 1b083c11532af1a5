import { Dimensions } from 'react-native';
import type { Size } from './dimensions';

const widestPhone = 500;
const phoneFrame: Size = { width: 390, height: 844 };

const { width, height } = Dimensions.get('window');

/** Whether the app stands in a phone's frame, because the window is wider than any phone. */
export const isFramed = width > widestPhone;

export const dimensions: Size = isFramed
  ? { width: phoneFrame.width, height: Math.min(phoneFrame.height, height) }
  : { width, height };
