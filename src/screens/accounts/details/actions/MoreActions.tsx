import { StyleSheet, Text, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { images } from '@/assets/images/images';
import { Touchable } from '@/components/buttons/Touchable';
import { Fold } from '@/components/motion/Fold';
import { palette } from '@/shared/theme/palette';
import { CARD_BORDER_RADIUS, iconSize, splitRow, text } from '@/shared/theme/theme';
import type { Account } from '@/shared/types/accounts';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { runAction, selectMoreActions } from './accountActions';

type Props = {
  readonly account: Account;
  readonly isBlocked: boolean;
  readonly isOpen: boolean;
};

/** What is done less often. */
export function MoreActions({ account, isBlocked, isOpen }: Props) {
  const dispatch = useAppDispatch();
  const actions = useAppSelector(
    state => selectMoreActions(state, account, isBlocked),
    shallowEqual,
  );
  return (
    <Fold isOpen={isOpen}>
      <View style={styles.card}>
        {actions.map((action, index) => (
          <Touchable
            key={action.text}
            role="button"
            onPress={() => dispatch(runAction(action, account))}
            style={[styles.item, index > 0 && styles.separated]}
          >
            <Text style={[text.body.primary.dark, splitRow.label]}>{action.text}</Text>
            <images.arrowBlue width={iconSize.small} height={iconSize.small} />
          </Touchable>
        ))}
      </View>
    </Fold>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: 15,
    paddingHorizontal: 15,
    borderRadius: CARD_BORDER_RADIUS,
    backgroundColor: 'rgba(255, 255, 255, 0.95)',
  },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 20,
  },
  separated: { borderTopWidth: 1, borderColor: palette.grey.e0e0e0 },
});
