/*
 * Draws the text input with its currency sign, spinner and password eye, and passes focus and blur
 * on to both the value's owner and the field's descriptor. Typed text leaves through
 * `onChangeText`, where the parent masks it; `input` supplies the text shown. The eye and the
 * input share one ref and one flag, which together decide when a password is hidden again.
 */
import { type Ref, type RefObject, useImperativeHandle, useRef, useState } from 'react';
import { type KeyboardTypeOptions, StyleSheet, Text, type TextInput, View } from 'react-native';
import { images } from '@/assets/images/images';
import { keepCaret } from '@/platform/keyboard/caret';
import { palette } from '@/shared/theme/palette';
import { formField, text } from '@/shared/theme/theme';
import { Spinner } from '../Spinner';
import { type FieldDescriptor, isNumeric } from './FieldDescriptor';
import { FieldInput } from './FieldInput';
import { ItemCheckbox } from './ItemCheckbox';
import type { FormErrors } from './messages';

/**
 * The descriptor's own `onChange` is left out: it may refuse a value, which `StoredTextField`
 * settles before the value is stored. Here changes go through `input.onChange`.
 */
export type FormTextFieldProps = Omit<FieldDescriptor, 'onChange'> & {
  /** Where the value lives: a form's field, or the owner's own state. */
  readonly input: {
    readonly value: string;
    readonly onChange: (value: string) => void;
    readonly onFocus?: () => void;
    readonly onBlur?: () => void;
  };
  readonly meta?: {
    readonly touched?: boolean;
    /**
     * Shown once `touched` is true; only a string can be shown as the message.
     */
    readonly error?: string | FormErrors | undefined;
  };
  readonly borderColor?: string | undefined;
  readonly blurOnSubmit?: boolean;
  readonly onSubmitEditing?: () => void;
  readonly ref?: Ref<TextInput>;
};

/**
 * `onChangeText` gets the text as typed, unmasked. It is kept apart from `input.onChange`, which
 * expects the masked value.
 */
type Props = FormTextFieldProps & { readonly onChangeText: (typed: string) => void };

/** The input inside a text field's frame, with what stands beside it. */
export function TextEntry({ input, onChangeText, ref, ...field }: Props) {
  const { isCurrency, isDisabled = false, isMessageField, isPasswordField } = field;
  const textInput = useRef<TextInput>(null);
  const eye = useEye(textInput);
  // The eye needs a ref of its own to the input, so the caller's ref is given the same instance
  // through this handle.
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => textInput.current);

  return (
    <View style={isMessageField ? styles.message : formField.content}>
      {isCurrency && field.currencyIcon !== '' && (
        <Text style={styles.currency}>{field.currencyIcon ?? '$'}</Text>
      )}
      <FieldInput
        ref={textInput}
        value={input.value}
        onChange={keepCaret}
        onChangeText={onChangeText}
        onFocus={() => {
          input.onFocus?.();
          field.onFocused?.();
        }}
        onBlur={() => {
          input.onBlur?.();
          field.onBlured?.();
          // Hides the password when the field is left, except when the focus has only gone to the
          // eye.
          eye.hide();
        }}
        placeholder={field.placeholder}
        accessibilityLabel={field.accessibilityLabel || field.label}
        testID={field.testID ?? field.name}
        editable={!isDisabled}
        keyboardType={keyboards[field.type?.toUpperCase() ?? '']}
        autoCapitalize={field.autoCapitalize ? 'sentences' : 'none'}
        autoCorrect={false}
        // A number may be pasted with blanks: its own limit counts the digits.
        maxLength={(!isNumeric(field) && field.maxLength) || 40}
        secureTextEntry={isPasswordField && !eye.isOpen}
        multiline={field.multiline}
        numberOfLines={field.numberOfLines}
        returnKeyType={field.returnKeyType}
        blurOnSubmit={field.blurOnSubmit}
        onSubmitEditing={field.onSubmitEditing}
        style={[
          isMessageField && styles.messageInput,
          isCurrency && input.value !== '' && styles.amount,
          isDisabled && styles.disabled,
        ]}
      />
      {field.asyncValidating && <Spinner />}
      {isPasswordField && (
        <ItemCheckbox
          isChecked={eye.isOpen}
          valueChanger={eye.toggle}
          onPointerDown={eye.touch}
          onBlur={eye.hide}
          checkedIcon={images.passwordShown}
          unCheckedIcon={images.passwordHidden}
        />
      )}
    </View>
  );
}

/** Shows a password for as long as the customer stays in its field or on the eye. */
function useEye(textInput: RefObject<TextInput | null>) {
  const [isOpen, setIsOpen] = useState(false);
  // In a browser the eye takes the focus when it is touched, and gives it back once it is pressed.
  const hasTakenFocus = useRef(false);

  // In a browser the order is: `touch` notes that the input had the focus, the input's blur calls
  // `hide`, which does nothing, and `toggle` switches and gives the focus back. The next blur of
  // the input then hides the password.
  return {
    isOpen,
    touch() {
      // Must be read when the pointer goes down, as the input has lost the focus by the time of
      // the press. False when the eye is touched from elsewhere, and then `toggle` leaves the
      // focus alone.
      hasTakenFocus.current = textInput.current?.isFocused() ?? false;
    },
    toggle(next: boolean) {
      setIsOpen(next);
      // The flag is cleared only after this call: giving the focus back blurs the eye, whose
      // `onBlur` is `hide`, and with the flag down that would close the password just opened.
      if (hasTakenFocus.current) textInput.current?.focus();
      hasTakenFocus.current = false;
    },
    hide() {
      if (!hasTakenFocus.current) setIsOpen(false);
    },
  };
}

/**
 * Keys are in capitals because the lookup upper-cases the field's type. A type that isn't listed,
 * or none, gives undefined and so the default keyboard.
 */
const keyboards: Readonly<Partial<Record<string, KeyboardTypeOptions>>> = {
  NUMERIC: 'number-pad',
  EMAIL: 'email-address',
};

const styles = StyleSheet.create({
  message: {
    flexDirection: 'row',
    minHeight: 40,
    maxHeight: 90,
    paddingLeft: 15,
    paddingRight: 5,
    paddingVertical: 10,
  },
  currency: { ...text.body.secondary.dark, ...text.decoration.bold },
  messageInput: { fontSize: text.body.primary.dark.fontSize },
  amount: text.decoration.bold,
  disabled: { color: palette.black },
});
