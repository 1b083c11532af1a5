import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { color } from '@/shared/theme/theme';

/** Stands where something is still on its way. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator aria-label="Loading" color={color.special.blue} {...props} />
);
