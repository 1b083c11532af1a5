/*
 * Connects a date picker to one value of the surrounding form. The stored value is read by name
 * and turned into a day, and a picked day is stored under the same name unless the descriptor's
 * `onChange` refuses it.
 */
import { View } from 'react-native';
import { type DateValue, date } from '@/shared/dates/dates';
import { formField } from '@/shared/theme/theme';
import { DatePicker, type DatePickerProps } from './datePicker/DatePicker';
import { useEntryField } from './useEntryField';

export type DateFieldDescriptor = {
  readonly type: 'datepicker';
  readonly name: string;
  readonly label?: string;
  readonly placeholder?: string;
  readonly config?: Omit<DatePickerProps, 'handleSelectedDate'>;
  /** Asked before a day is stored; true refuses it. */
  readonly onChange?: (next: DateValue, previous: unknown, name: string) => boolean | undefined;
};

/** A day of the form around it. */
export function DateField({ field }: { readonly field: DateFieldDescriptor }) {
  const { name, config = {}, onChange } = field;
  const { value, change } = useEntryField(name);
  const stored = value ? date(value) : undefined;
  // A stored value that gives no valid day counts as none, so the picker falls back to
  // `config.initialDate`.
  const day = stored?.isValid ? stored : undefined;

  return (
    <View style={formField.container}>
      <DatePicker
        {...config}
        labelText={field.label ?? config.labelText}
        placeholder={field.placeholder ?? config.placeholder}
        startingDay={day}
        initialDate={day ?? config.initialDate}
        handleSelectedDate={next => {
          // Without an `onChange`, or when it returns nothing, the day is stored.
          if (!onChange?.(next, value, name)) change(next);
        }}
      />
    </View>
  );
}
