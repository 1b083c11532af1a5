/*
 * Shows an account's name in one of two forms. While the `accountAlias` feature is offered and the
 * type has an entry in `badges`, the account gets a round badge, its nickname or type, and perhaps
 * an edit button. Otherwise only the type is shown as selectable text, and both the nickname and
 * the edit handler are ignored.
 */
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { getWidthPercentage } from '@/shared/theme/layout';
import { card, color, HITSLOP, iconSize, text } from '@/shared/theme/theme';
import { useAppSelector } from '@/state/hooks';
import { selectIsFeatureOffered } from '@/state/selectors/features';
import { Touchable } from '../buttons/Touchable';
import { SelectableText } from '../text/SelectableText';
import { ShapeLabel } from '../text/ShapeLabel';

/**
 * `type` is both the text on show and the key into `badges`, so it must match a key exactly,
 * capitals included.
 */
type Props = {
  readonly type: string;
  readonly alias?: string | undefined;
  /** Opens the dialog that changes the nickname; without it there is no edit button. */
  readonly toggleNicknameModal?: (() => void) | undefined;
};

type Badge = { readonly letters: string; readonly ink: string; readonly ground: string };

/**
 * `Partial` makes a lookup give `undefined` for an unlisted type, which forces the caller to
 * handle an account without a badge.
 */
const badges: Readonly<Partial<Record<string, Badge>>> = {
  SAVINGS: { letters: 'SV', ink: color.dark, ground: color.special.blue },
  CHEQUING: { letters: 'CQ', ink: color.light, ground: color.special.darkBlue },
};

/** How an account is called: by its nickname, else by its type. */
export function AccountTag({ type, alias, toggleNicknameModal }: Props) {
  const isNamingOn = useAppSelector(state => selectIsFeatureOffered(state, 'accountAlias'));
  // Switching the feature off also removes the badge, so one check below covers both reasons for
  // the plain form.
  const badge = isNamingOn ? badges[type] : undefined;
  if (!badge) {
    return (
      <SelectableText style={card.text.primary}>
        {isNamingOn && type === 'DEPOSIT ACCOUNTS' ? 'TERM DEPOSITS' : type}
      </SelectableText>
    );
  }

  // The alias "Holiday" is shown as "HOLIDAY" but spoken with the type, as "SAVINGS, Holiday",
  // because the badge that tells the type is hidden from screen readers. An empty alias falls back
  // to the type in both places.
  return (
    <View style={styles.row}>
      <View aria-hidden style={[styles.badge, { backgroundColor: badge.ground }]}>
        <ShapeLabel style={[styles.letters, { color: badge.ink }]}>{badge.letters}</ShapeLabel>
      </View>
      <Text aria-label={alias ? `${type}, ${alias}` : type} style={styles.label}>
        {alias?.toUpperCase() || type}
      </Text>
      {toggleNicknameModal && (
        <Touchable
          role="button"
          aria-label="edit button"
          hitSlop={HITSLOP}
          onPress={toggleNicknameModal}
        >
          <images.editIcon width={iconSize.small} height={iconSize.small} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: getWidthPercentage(5) },
  badge: {
    width: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12.5,
  },
  letters: { ...text.body.tertiary.dark, ...text.decoration.bold, fontSize: 11 },
  label: { ...card.text.primary, flexShrink: 1, minWidth: 0 },
});
