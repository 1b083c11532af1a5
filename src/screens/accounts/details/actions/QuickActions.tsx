import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { images } from '@/assets/images/images';
import { CardButton } from '@/components/buttons/CardButton';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { Badge } from '@/navigation/menu/Badge';
import { palette } from '@/shared/theme/palette';
import { PAGE_MARGIN, text } from '@/shared/theme/theme';
import type { Account } from '@/shared/types/accounts';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { runAction, selectQuickActions } from './accountActions';
import { MoreActions } from './MoreActions';
import { smallIcon } from './smallIcon';
import { useMoreActions } from './useMoreActions';

type Props = { readonly account: Account; readonly isBlocked: boolean };

/** What the customer can do from here with the account that is open. */
export function QuickActions({ account, isBlocked }: Props) {
  const dispatch = useAppDispatch();
  const actions = useAppSelector(
    state => selectQuickActions(state, account, isBlocked),
    shallowEqual,
  );
  const isTextLarge = useIsTextLarge();
  const more = useMoreActions();
  const buttons = [
    ...actions.map(action => ({
      ...action,
      isExpanded: undefined,
      onPress: () => dispatch(runAction(action, account)),
    })),
    {
      text: more.isExpanded ? 'LESS' : 'MORE',
      altText: undefined,
      icon: more.isExpanded ? lessIcon : moreIcon,
      isExpanded: more.isExpanded,
      onPress: more.toggle,
    },
  ];
  const isOdd = buttons.length % 2 === 1;

  return (
    <View style={styles.area}>
      <View style={styles.buttons}>
        {buttons.map(({ text: words, altText, icon, isExpanded, onPress }, index) => {
          const isLast = index === buttons.length - 1;
          const isAlone = isLast && isOdd;
          return (
            // MORE and LESS are one button.
            <View
              key={isLast ? 'more' : words}
              style={isAlone || isTextLarge ? styles.whole : styles.half}
            >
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
      <MoreActions account={account} isBlocked={isBlocked} isOpen={more.isExpanded} />
    </View>
  );
}

const moreIcon = smallIcon(images.circlePlusBlue);
const lessIcon = smallIcon(images.circleMinusBlue);

const styles = StyleSheet.create({
  area: { paddingHorizontal: PAGE_MARGIN },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  half: { width: '48%' },
  whole: { width: '100%' },
  text: { ...text.body.tertiary.dark, ...text.decoration.bold, color: palette.blue['00478B'] },
  newTag: { position: 'absolute', top: -7, right: 10, pointerEvents: 'none' },
});
