import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { getHeightPercentage } from '@/shared/theme/layout';
import { color, text } from '@/shared/theme/theme';
import { Touchable } from '../buttons/Touchable';

type Props = {
  readonly isChecked: boolean;
  readonly onPress: () => void;
  readonly text?: string;
  readonly isDisabled?: boolean;
  /** Fills the checked box in place of the dark blue. */
  readonly backgroundColor?: string;
  /** What checking it does, for people who listen. */
  readonly accessibilityLabel?: string;
};

export function Checkbox({
  isChecked,
  onPress,
  text: words,
  isDisabled = false,
  backgroundColor = color.dark,
  accessibilityLabel,
}: Props) {
  return (
    <Touchable
      role="checkbox"
      aria-checked={isChecked}
      aria-label={words ?? 'Checkbox'}
      accessibilityHint={accessibilityLabel}
      disabled={isDisabled}
      hitSlop={10}
      once
      onPress={onPress}
      activeOpacity={0.9}
      style={styles.row}
    >
      <View
        style={[styles.box, isChecked && { backgroundColor }, isDisabled && styles.disabledBox]}
      >
        {isChecked && <images.tickLight width={tickSize} height={tickSize} />}
      </View>
      {words && <Text style={[styles.text, isDisabled && text.body.tertiary.grey]}>{words}</Text>}
    </Touchable>
  );
}

const boxSize = getHeightPercentage(16);
const tickSize = getHeightPercentage(8);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: {
    width: boxSize,
    height: boxSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: getHeightPercentage(5),
    borderWidth: getHeightPercentage(1),
    borderColor: color.dark,
  },
  disabledBox: { borderColor: color.special.disabledGrey },
  text: { ...text.body.tertiary.dark, flexShrink: 1, marginLeft: 10 },
});
