import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { images } from '@/assets/images/images';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { type DateValue, date, dateTimeFormats } from '@/shared/dates/dates';
import { formField, iconSize } from '@/shared/theme/theme';
import { Touchable } from '../../buttons/Touchable';
import { SlideUpModal } from '../../SlideUpModal';
import { FieldLabel } from '../FieldLabel';
import { CalendarMonth } from './CalendarMonth';
import { type CalendarRange, type DateInput, dayOf } from './calendarDays';

export type DatePickerProps = CalendarRange & {
  /** The chosen day, from its first moment on. */
  readonly handleSelectedDate: (day: DateValue) => void;
  readonly labelText?: string | undefined;
  readonly labelIcon?: ReactNode;
  readonly customStyle?: StyleProp<ViewStyle>;
  readonly initialDate?: DateInput;
  /** The month that the calendar opens at; else the current one. */
  readonly initialViewingDate?: DateInput;
};

/** A field that shows a day and opens a calendar. */
export function DatePicker(props: DatePickerProps) {
  const { placeholder = 'Select', labelText, labelIcon } = props;
  const [isOpen, setIsOpen] = useState(false);
  const [chosen, setChosen] = useChosenDay(props.initialDate);
  const shown = chosen ? date(chosen).format(dateTimeFormats.date.medium) : null;

  function choose(day: string) {
    setChosen(day);
    setIsOpen(false);
    props.handleSelectedDate(date(day).startOf('day'));
  }

  return (
    <View style={styles.picker}>
      {labelText && <FieldLabel label={labelText} icon={labelIcon} />}
      <Touchable
        role="button"
        aria-expanded={isOpen}
        aria-label={[labelText, shown ?? placeholder].filter(Boolean).join(', ')}
        once
        onPress={() => {
          dismissKeyboard();
          setIsOpen(true);
        }}
        style={[styles.field, props.customStyle]}
      >
        <Text style={[styles.text, !shown && formField.text.placeholder]}>
          {shown ?? placeholder}
        </Text>
        <images.calendarIcon width={iconSize.small} height={iconSize.small} />
      </Touchable>
      <SlideUpModal
        show={isOpen}
        label={labelText ?? placeholder}
        height={calendarHeight}
        noPadding
        onOuterClick={() => setIsOpen(false)}
      >
        <CalendarMonth range={props} openAt={dayOf(props.initialViewingDate)} onChoose={choose} />
      </SlideUpModal>
    </View>
  );
}

/** What was chosen last, here or by the owner; an owner's unreadable date changes nothing. */
function useChosenDay(initialDate: DateInput) {
  const given = initialDate ? dayOf(initialDate) : '';
  const [known, setKnown] = useState(given);
  const [chosen, setChosen] = useState(given ?? '');

  if (given !== undefined && given !== known) {
    setKnown(given);
    setChosen(given);
  }
  return [chosen, setChosen] as const;
}

/** Six weeks under the month's name. */
const calendarHeight = 380;

const styles = StyleSheet.create({
  picker: { alignSelf: 'stretch' },
  field: {
    ...formField.shape.roundedSquare,
    ...formField.content,
    justifyContent: 'space-between',
  },
  text: { ...formField.text.default, flex: 1 },
});
