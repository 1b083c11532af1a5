import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { formatMoney } from '@/shared/money/money';
import type { RichText } from '@/shared/texts/RichText';
import { getHeightPercentage } from '@/shared/theme/layout';
import { palette } from '@/shared/theme/palette';
import { BUTTON_BORDER_WIDTH, color, formField, text } from '@/shared/theme/theme';
import { Touchable } from '../buttons/Touchable';
import { Fold } from '../motion/Fold';
import { TextRuns } from '../text/TextRuns';
import { useIsTextLarge } from '../text/useIsTextLarge';
import { FieldLabel } from './FieldLabel';

type RadioChoice = {
  /** The value of the choice, and its caption unless another is given. */
  readonly text: string;
  readonly onChange: (text: string) => void;
  /** Only the look: the owner says what a press on a disabled choice does. */
  readonly isDisabled?: boolean;
  readonly customText?: ReactNode;
  /** Slides open under the choice while it is the chosen one. */
  readonly dropDownText?: RichText;
  readonly primaryText?: string;
  /** A currency and an amount ("JMD 1,200.00"). Such a choice is chosen by its amount. */
  readonly secondaryText?: string;
};

export type CustomRadioButtonProps = {
  readonly leftButton: RadioChoice;
  readonly rightButton: RadioChoice;
  readonly value?: string | number | null | undefined;
  readonly labelText?: string | undefined;
  readonly icon?: ReactNode;
  readonly noSeparator?: boolean;
  readonly stackVertically?: boolean | undefined;
  readonly buttonBorderColor?: string;
};

/** A choice between two. */
export function CustomRadioButton(props: CustomRadioButtonProps) {
  const { labelText, icon, noSeparator } = props;
  const stackVertically = useIsTextLarge() || props.stackVertically;
  return (
    <View role="radiogroup" aria-label={labelText}>
      {labelText && <FieldLabel label={labelText} icon={icon} />}
      <View style={stackVertically ? styles.column : styles.row}>
        <Choice {...props} stackVertically={stackVertically} choice={props.leftButton} />
        {!noSeparator && <Text style={styles.separator}>OR</Text>}
        <Choice {...props} stackVertically={stackVertically} choice={props.rightButton} />
      </View>
    </View>
  );
}

type ChoiceProps = CustomRadioButtonProps & {
  readonly choice: RadioChoice;
};

function Choice({ choice, ...props }: ChoiceProps) {
  const isChosen = isChosenBy(props.value, choice);
  const { isDisabled = false, dropDownText } = choice;
  const width = props.stackVertically ? '100%' : props.noSeparator ? '48%' : '42%';

  return (
    <View style={{ width }}>
      <Touchable
        role="radio"
        aria-checked={isChosen}
        aria-label={`${choice.text} Button.`}
        onPress={() => choice.onChange(choice.text)}
        activeOpacity={isDisabled ? 0.9 : 0.8}
        style={[
          styles.choice,
          !dropDownText && styles.evenHeight,
          props.buttonBorderColor !== undefined && {
            borderColor: props.buttonBorderColor,
            borderWidth: 1.3,
          },
          isChosen && formField.selected,
          isDisabled && styles.disabled,
        ]}
      >
        <View style={[styles.ring, isChosen && styles.chosenRing]}>
          {isChosen && <View style={styles.dot} />}
        </View>
        <Caption choice={choice} isChosen={isChosen} />
      </Touchable>
      {dropDownText && (
        <Fold isOpen={isChosen}>
          <Text style={styles.dropDown}>
            <TextRuns>{dropDownText}</TextRuns>
          </Text>
        </Fold>
      )}
    </View>
  );
}

function Caption({ choice, isChosen }: { choice: RadioChoice; isChosen: boolean }) {
  const style = [styles.caption, isChosen && text.decoration.bold];
  if (choice.primaryText === undefined) {
    return <Text style={style}>{choice.customText ?? choice.text}</Text>;
  }
  return (
    <View style={styles.lines}>
      <Text style={style}>{choice.primaryText}</Text>
      <Text style={style}>{choice.secondaryText}</Text>
    </View>
  );
}

function isChosenBy(value: CustomRadioButtonProps['value'], { text, secondaryText }: RadioChoice) {
  if (secondaryText === undefined) return text === value;
  const amount = formatMoney(value);
  return amount !== '0.00' && amount === secondaryText.slice('JMD '.length);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  column: { gap: 10 },
  separator: { ...text.body.tertiary.dark, alignSelf: 'center' },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: getHeightPercentage(40),
    paddingVertical: 5,
    paddingHorizontal: 8,
    gap: 5,
    borderRadius: 10,
    borderWidth: BUTTON_BORDER_WIDTH,
    borderColor: palette.grey.d2d7db,
    backgroundColor: color.light,
  },
  // As high as the other choice beside it.
  evenHeight: { flexGrow: 1 },
  disabled: { backgroundColor: palette.grey.d2d7db },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: BUTTON_BORDER_WIDTH,
    borderColor: palette.grey.d2d7db,
    backgroundColor: color.light,
  },
  chosenRing: { borderColor: color.special.yellow },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: color.special.yellow },
  dropDown: { ...text.body.secondary.dark, padding: 10, paddingBottom: 5 },
  lines: { flex: 1 },
  caption: { ...text.body.tertiary.dark, flexShrink: 1, flexGrow: 1, textAlign: 'center' },
});
