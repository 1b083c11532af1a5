import { View } from 'react-native';
import { useIsOffline } from '@/state/hooks';
import { Button } from './Button';
import type { PressHandler } from './useSinglePress';
import { useStandstill } from './useStandstill';

type Props = { readonly text: string; readonly onPress: PressHandler };

/** Moves money without another question, so nobody may press it by mistake. */
export function SendButton(props: Props) {
  const isOffline = useIsOffline();
  const { isStill, touchHandlers } = useStandstill();
  return (
    <View {...touchHandlers}>
      <Button {...props} size="large" width="100%" disabled={isOffline || !isStill} />
    </View>
  );
}
