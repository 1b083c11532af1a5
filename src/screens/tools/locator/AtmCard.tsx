/*
 * Draws one place as a card with two separate buttons. The upper one holds the logo, the words and
 * the distance and calls `onPress`; the lower one calls `onDirections`. They are siblings, not
 * nested, so asking for directions doesn't also trigger the upper press.
 */
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Touchable } from '@/components/buttons/Touchable';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { palette } from '@/shared/theme/palette';
import { card, color, text } from '@/shared/theme/theme';
import type { NearByAtm } from './nearByAtms';

type Props = {
  readonly atm: NearByAtm;
  readonly onPress: () => void;
  readonly onDirections: () => void;
};

const testIds = accessibilityLabels.atmLocator;

export function AtmCard({ atm, onPress, onDirections }: Props) {
  // `types` may be empty: the join then gives an empty string, and a single space is drawn instead
  // so that the line between name and street still has a character in it. `distance` is already
  // rounded text, so "1.2" is shown as "~1.2km" without more arithmetic.
  const { branchName, branchStreetName, types, distance } = atm;
  // Large text switches the words from `words` to `wordsAlone`, which changes how the whole row
  // wraps.
  const isTextLarge = useIsTextLarge();

  return (
    <View style={styles.card}>
      <Touchable
        role="button"
        accessibilityHint="Near by, A-T-M Location"
        onPress={onPress}
        style={styles.place}
      >
        <View testID={testIds.nearByAtmCardIcon} style={styles.badge}>
          <images.zavLogo width={32} />
        </View>
        <View style={isTextLarge ? styles.wordsAlone : styles.words}>
          <Text testID={testIds.nearByAtmCardBranchName} style={card.text.primary}>
            {branchName}
          </Text>
          <Text testID={testIds.nearByAtmCardBranchType} style={text.body.tertiary.dark}>
            {types.join(' | ') || ' '}
          </Text>
          <Text testID={testIds.nearByAtmCardBranchAddress} style={text.body.secondary.grey}>
            {branchStreetName}
          </Text>
        </View>
        <View testID={testIds.nearByAtmDistance} style={styles.distance}>
          <images.locationArrow width={20} height={20} />
          <Text style={text.body.tertiary.dark}>{`~${distance}km`}</Text>
        </View>
      </Touchable>
      <Touchable
        role="button"
        aria-label={`Get Directions to ${branchName}`}
        onPress={onDirections}
        style={styles.directions}
      >
        <Text style={styles.directionsText}>Get Directions</Text>
      </Touchable>
    </View>
  );
}

/**
 * `place` is a wrapping row. With `words`, `flex: 1` lets the text take what the badge and
 * distance leave, so all three share a line. With `wordsAlone`, the full width forces the text
 * onto a line of its own, with the badge above and the distance below. The badge is a circle
 * because its radius, 22, is half of its 44 sides; change them together.
 */
const styles = StyleSheet.create({
  card: { ...card.shape.roundedSquare, backgroundColor: color.light },
  place: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 10, padding: 12 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: palette.white.eef2f4,
  },
  words: { flex: 1, gap: 2 },
  wordsAlone: { width: '100%', gap: 2 },
  distance: { alignItems: 'center', gap: 4 },
  directions: { padding: 12, borderTopWidth: 1, borderTopColor: color.special.lightGrey },
  directionsText: {
    ...text.body.secondary.dark,
    ...text.decoration.bold,
    color: color.special.darkBlue,
    textAlign: 'center',
  },
});
