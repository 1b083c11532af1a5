/*
 * Unfolds the list of further actions below the quick ones. The rows come from the same facts as
 * the quick actions, and a press runs through the same check of features. Each row is keyed by its
 * text, which works because the two entries that share a text are never offered to the same
 * account.
 */
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Touchable } from '@/components/buttons/Touchable';
import { Fold } from '@/components/motion/Fold';
import { palette } from '@/shared/theme/palette';
import { CARD_BORDER_RADIUS, iconSize, splitRow, text } from '@/shared/theme/theme';
import { useAppDispatch } from '@/state/hooks';
import { type AccountFacts, moreActionsFor, runAction } from './accountActions';

/**
 * The owner holds the open state, since the button that changes it stands outside this list.
 */
type Props = { readonly facts: AccountFacts; readonly isOpen: boolean };

/** What is done less often. */
export function MoreActions({ facts, isOpen }: Props) {
  const dispatch = useAppDispatch();
  return (
    <Fold isOpen={isOpen}>
      <View style={styles.card}>
        {moreActionsFor(facts).map((action, index) => (
          <Touchable
            key={action.text}
            role="button"
            onPress={() => dispatch(runAction(action, facts.account))}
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

/**
 * The dividing line belongs to the top of an item, and the first goes without, so none appears at
 * the card's edge.
 */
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
