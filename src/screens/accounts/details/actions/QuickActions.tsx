/*
 * Lays out the quick actions of the open account as a wrapping grid of buttons, closed by one that
 * unfolds the rest. Actions and toggle are first brought into one common shape, so a single loop
 * draws them all. The toggle's state comes from a hook and also opens the list below the grid.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/assets/images/images';
import { CardButton } from '@/components/buttons/CardButton';
import { Badge } from '@/navigation/menu/Badge';
import { useTextScale } from '@/platform/display/useTextScale';
import { palette } from '@/shared/theme/palette';
import { PAGE_MARGIN, text } from '@/shared/theme/theme';
import { useAppDispatch } from '@/state/hooks';
import { type AccountFacts, quickActionsFor, runAction } from './accountActions';
import { MoreActions } from './MoreActions';
import { smallIcon } from './smallIcon';
import { useMoreActions } from './useMoreActions';

/** What the customer can do from here with the account that is open. */
export function QuickActions(facts: AccountFacts) {
  const dispatch = useAppDispatch();
  // For its icon and "TRANSFER": larger words take a line each.
  const minWidth = 66 + 72 * useTextScale();
  const more = useMoreActions();
  // The toggle must stay last: its position, not its text, gives it the fixed key and the "New"
  // badge.
  const buttons = [
    ...quickActionsFor(facts).map(action => ({
      ...action,
      isExpanded: undefined,
      // The features are checked at the press and not here, so a button can be visible and still
      // answer with a dialog.
      onPress: () => dispatch(runAction(action, facts.account)),
    })),
    {
      text: more.isExpanded ? 'LESS' : 'MORE',
      altText: undefined,
      icon: more.isExpanded ? lessIcon : moreIcon,
      isExpanded: more.isExpanded,
      onPress: more.toggle,
    },
  ];
  // The toggle is counted too. With two buttons to a line, TRANSFER, BILL PAY and MORE make three,
  // which leaves the last on a line by itself.
  const isOdd = buttons.length % 2 === 1;

  return (
    <View style={styles.area}>
      <View style={styles.buttons}>
        {buttons.map(({ text: words, altText, icon, isExpanded, onPress }, index) => {
          const isLast = index === buttons.length - 1;
          const isAlone = isLast && isOdd;
          return (
            // MORE and LESS are one button.
            <View key={isLast ? 'more' : words} style={[styles.button, { minWidth }]}>
              <CardButton
                buttonText={(isAlone && altText) || words}
                leftIcon={icon}
                size="MEDIUM"
                textStyle={styles.text}
                isExpanded={isExpanded}
                onPress={onPress}
              />
              {isLast && more.isNew && <Badge text="New" style={styles.newTag} />}
            </View>
          );
        })}
      </View>
      <MoreActions facts={facts} isOpen={more.isExpanded} />
    </View>
  );
}

/**
 * Made once, outside the component, so that each render passes on the same icon. React would mount
 * a newly made component afresh.
 */
const moreIcon = smallIcon(images.circlePlusBlue);
const lessIcon = smallIcon(images.circleMinusBlue);

const styles = StyleSheet.create({
  area: { paddingHorizontal: PAGE_MARGIN },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  button: { flexGrow: 1, flexBasis: '45%' },
  text: { ...text.body.tertiary.dark, ...text.decoration.bold, color: palette.blue['00478B'] },
  newTag: { position: 'absolute', top: -7, right: 10, pointerEvents: 'none' },
});
