import { View } from 'react-native';
import { color } from '@/shared/theme/theme';
import { useHeaderHeight } from '../useHeaderHeight';

/** The blue ground of the scene's header: as high as the header is, under any status bar. */
export function HeaderBand() {
  return <View style={{ height: useHeaderHeight(), backgroundColor: color.header }} />;
}
