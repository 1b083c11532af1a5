import { StyleSheet, Text } from 'react-native';
import { text } from '@/shared/theme/theme';
import { Pressable } from '../buttons/Pressable';
import { BlockSwitch } from './BlockSwitch';

export type CreditCardBlockSwitchProps = {
  readonly isBlocked: boolean;
  readonly onPress: () => void;
};

export function CreditCardBlockSwitch({ isBlocked, onPress }: CreditCardBlockSwitchProps) {
  return (
    <Pressable accessible={false} tabIndex={-1} once onPress={onPress} style={styles.area}>
      <BlockSwitch isBlocked={isBlocked} onPress={onPress} />
      <Text style={styles.instruction}>{isBlocked ? 'TAP TO UNBLOCK' : 'TAP TO BLOCK'}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'flex-start' },
  instruction: { ...text.body.tertiary.grey, marginTop: 3 },
});
