/*
 * Decides what a field shows under its frame and what a change stores, then draws a drop-down list
 * or a text entry. Typed text and chosen options both go through `change`, which masks them before
 * they reach `input.onChange`.
 */
import { htmlCharCodeToString } from '@/shared/texts/strings';
import { DropdownMenu } from './DropdownMenu';
import { type FieldDescriptor, isNumeric, isSelectList } from './FieldDescriptor';
import { FormField } from './FormField';
import { moneyMask, numberMask } from './masks';
import { isFaulty } from './messages';
import { type FormTextFieldProps, TextEntry } from './TextEntry';

/** One text field or drop-down list in its labelled frame. */
export function FormTextField({ input, meta, onSubmitEditing, ...field }: FormTextFieldProps) {
  const { label, hint, hasHint, icon, isDisabled, borderColor, noPadding } = field;
  const error = meta?.touched ? meta.error : undefined;
  // A hint outranks the error's text, though the error still colours a text field's frame. An
  // error that is no string gives no message.
  const message = hint ? htmlCharCodeToString(hint) : typeof error === 'string' ? error : undefined;

  // `onChanged` hears the raw text, before the mask. A mask that returns undefined refuses the
  // change: `input.onChange` isn't called and the old value stays.
  function change(typed: string) {
    field.onChanged?.(typed);
    const value = maskOf(field)(typed);
    if (value !== undefined) input.onChange(value);
  }

  if (isSelectList(field)) {
    return (
      <FormField
        primaryLabel={label}
        secondaryLabel={message}
        component={
          <DropdownMenu
            accessibilityLabel={field.accessibilityLabel || label}
            testID={field.testID ?? field.name}
            options={field.options ?? []}
            defaultIndex={field.defaultIndex}
            handleRenderRowOptionText={option => option}
            highlightSelectedOption
            selectedOption={input.value}
            mainAreaDisplayText={input.value || field.placeholder}
            onSelect={option => {
              // The choice is stored first, so that what follows the submit comes after it.
              change(option);
              onSubmitEditing?.();
            }}
          />
        }
      />
    );
  }

  return (
    <FormField
      primaryLabel={label}
      secondaryLabel={message}
      hasHint={hasHint}
      hasError={isFaulty(error)}
      accessibilityLabelError={field.accessibilityLabelError}
      icon={icon}
      isDisabled={isDisabled}
      borderColor={borderColor}
      noPadding={noPadding}
      component={
        <TextEntry
          {...field}
          input={input}
          onChangeText={change}
          onSubmitEditing={onSubmitEditing}
        />
      }
    />
  );
}

/**
 * The first match wins: the field's own mask, then money, then number. A currency field that is
 * also numeric therefore gets `moneyMask`; other text passes unchanged.
 */
function maskOf(field: Omit<FieldDescriptor, 'onChange'>): NonNullable<FieldDescriptor['mask']> {
  if (field.mask) return field.mask;
  if (field.isCurrency) return moneyMask;
  return isNumeric(field) ? typed => numberMask(typed, field) : typed => typed;
}
