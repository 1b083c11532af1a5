/*
 * Connects a field's descriptor to the form's stored value: the value is turned into text to show,
 * and text that comes back is normalized and stored. Two effects fill in a starting value without
 * any typing.
 */
import { type Ref, useEffect, useEffectEvent } from 'react';
import type { ReturnKeyTypeOptions, TextInput } from 'react-native';
import { type FieldDescriptor, isSelectList } from './FieldDescriptor';
import { FormTextField } from './FormTextField';
import { textOf } from './messages';
import { useEntryField } from './useEntryField';

type Props = {
  readonly field: FieldDescriptor;
  readonly borderColor?: string | undefined;
  readonly blurOnSubmit: boolean;
  readonly returnKeyType: ReturnKeyTypeOptions;
  readonly onSubmitEditing: () => void;
  readonly ref: Ref<TextInput>;
};

/** A text field whose value lives in the form around it. */
export function StoredTextField({ field, returnKeyType, ...props }: Props) {
  const { value, error, isTouched, isInCheck, change, touch } = useEntryField(field.name, field);
  const text = field.format ? field.format(value) : textOf(value);

  function store(next: string) {
    // A truthy answer from the field's `onChange` vetoes the change, or says it was dealt with:
    // nothing is stored here.
    if (field.onChange?.(next, text, field.name)) return;
    change(field.normalize ? field.normalize(next) : next);
  }

  const isEmpty = text === '';
  // A `defaultIndex` of -1 leaves the list without a choice.
  const first = isSelectList(field) && field.defaultIndex !== -1 ? field.options?.[0] : undefined;
  const choose = useEffectEvent(change);
  // Again once the form has been reset, or when the options come late.
  useEffect(() => {
    // Goes straight to `change`, so the field's `onChange` can't refuse it and `normalize` isn't
    // applied.
    if (isEmpty && first) choose(first);
  }, [isEmpty, first]);

  const fillIn = useEffectEvent(() => {
    if (field.value) change(field.value);
  });
  // Once, on mounting, and after the effect above, so a given value is written later than the
  // first option.
  useEffect(() => fillIn(), []);

  return (
    <FormTextField
      returnKeyType={returnKeyType}
      asyncValidating={isInCheck}
      {...field}
      {...props}
      input={{ value: text, onChange: store, onBlur: touch }}
      meta={{ touched: isTouched || field.showsErrorAtOnce, error }}
    />
  );
}
