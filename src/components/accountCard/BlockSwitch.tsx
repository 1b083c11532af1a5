import { StyleSheet, Text } from 'react-native';
import { palette } from '@/shared/theme/palette';
import { color } from '@/shared/theme/theme';
import { Switch } from '../forms/Switch';

type Props = {
  readonly isBlocked: boolean;
  readonly onPress: () => void;
  /** A restricted card can't be unblocked here; a press only explains it. */
  readonly isDisabled?: boolean;
  readonly disabledOnPress?: (() => void) | undefined;
};

/** On while a card is blocked. */
export function BlockSwitch({ isBlocked, isDisabled = false, ...presses }: Props) {
  return (
    <Switch
      {...presses}
      isActive={isBlocked}
      isDisabled={isDisabled}
      accessibilityLabel="Block card"
      ActiveComponent={!isDisabled && <Label word="BLOCKED" />}
      InactiveComponent={!isDisabled && <Label word="ACTIVE" />}
      // Dark tracks, on which the label can be read.
      activeColor={palette.red}
      inActiveColor={palette.darkGreen}
      thumbOnColor={palette.lightRed}
      thumbOffColor={palette.green}
      knobSize={20}
      knobStyle={styles.knob}
      indicatorContainerStyle={styles.labelArea}
      containerStyle={styles.track}
    />
  );
}

// The word fills its track at the usual size; the instruction beside the switch grows instead.
const Label = ({ word }: { readonly word: string }) => (
  <Text maxFontSizeMultiplier={1} style={styles.label}>
    {word}
  </Text>
);

const styles = StyleSheet.create({
  label: { color: color.light, fontSize: 15, textAlign: 'center' },
  track: { width: 115, height: 30, borderRadius: 15 },
  knob: { width: 25, height: 25, borderRadius: 12.5, marginRight: 2 },
  labelArea: { width: 90, height: 25 },
});
