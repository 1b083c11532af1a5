/*
 * Lays out the scores from 1 to 10 as round buttons in two rows, of which at most one is selected.
 * The selection belongs to the caller: a press only reports its number through onSelect, and the
 * new choice shows once it comes back as selectedScore.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { color, separator, text } from '@/shared/theme/theme';

type Props = {
  /**
   * Undefined until something is chosen; then no button matches and none is highlighted.
   */
  readonly selectedScore: number | undefined;
  readonly onSelect: (score: number) => void;
};

/**
 * The first number of a row is also its React key, here 1 and 6, so rows must not begin alike. Nps
 * takes a falsy score for no answer, which is why 0 can't be added as it stands.
 */
const rows = [
  [1, 2, 3, 4, 5],
  [6, 7, 8, 9, 10],
];

export function ScoreSelector({ selectedScore, onSelect }: Props) {
  return (
    <View style={styles.selector}>
      <View style={styles.scale}>
        <Text accessibilityLabel=" 1 Not Likely" style={styles.end}>
          👎 1 Not Likely
        </Text>
        <Text accessibilityLabel=" 10 Very Likely" style={[styles.end, styles.right]}>
          👍 10 Very Likely
        </Text>
      </View>
      <View style={separator} />
      <View role="radiogroup" aria-label="Score" style={styles.rows}>
        {rows.map(scores => (
          <View key={scores[0]} style={styles.row}>
            {scores.map(score => (
              <Score
                key={score}
                score={score}
                isSelected={score === selectedScore}
                onPress={() => onSelect(score)}
              />
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

type ScoreProps = {
  readonly score: number;
  readonly isSelected: boolean;
  readonly onPress: () => void;
};

/**
 * Read out as one radio button of the group, under its label such as "Score: 6" and with its
 * checked state, since colour alone would not tell a screen reader which one is chosen.
 */
function Score({ score, isSelected, onPress }: ScoreProps) {
  return (
    <Touchable
      role="radio"
      aria-label={`Score: ${score}`}
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.score, isSelected && styles.selected]}
    >
      <Text maxFontSizeMultiplier={1.4} style={text.title.tertiary[isSelected ? 'dark' : 'light']}>
        {score}
      </Text>
    </Touchable>
  );
}

/**
 * A minimum, not a fixed size, so the button can grow with enlarged text, which is capped at 1.4
 * times. Half of it, 25, is the radius that makes a circle of 50 by 50.
 */
const scoreSize = 50;

/**
 * The selected style comes later in the array and so overrides the border colour. The border
 * itself stays, which keeps the button from changing size.
 */
const styles = StyleSheet.create({
  selector: { gap: 8, paddingHorizontal: 25 },
  scale: { flexDirection: 'row', justifyContent: 'space-between', gap: 15 },
  end: { ...text.body.secondary.light, flexShrink: 1 },
  right: { textAlign: 'right' },
  rows: { gap: 14, marginVertical: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  score: {
    minWidth: scoreSize,
    minHeight: scoreSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scoreSize / 2,
    borderWidth: 1.5,
    borderColor: color.light,
  },
  selected: { borderColor: color.special.yellow, backgroundColor: color.special.yellow },
});
