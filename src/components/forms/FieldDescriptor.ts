import type { ReactNode } from 'react';
import type { ReturnKeyTypeOptions } from 'react-native';

/** What is wrong with a text, in words for the customer, or nothing. */
export type Validation = (text: string) => string | undefined;

/** One text field or drop-down list of a form, as data. */
export type FieldDescriptor = {
  /** Where the value stands in the form; "address.city" is nested. */
  readonly name: string;
  readonly label?: string;
  readonly placeholder?: string;
  /**
   * "SELECTLIST" is a drop-down list; "NUMERIC" and "EMAIL" (in any case) bring their keyboards, the rest
   * is text. A "NUMERIC" field keeps digits only, unless it has a mask of its own.
   */
  readonly type?: string;
  /** The field's own rules. `required` counts only without them. */
  readonly validations?: Validation | readonly Validation[];
  readonly required?: boolean;
  /** Tells what is wrong although the customer hasn't been in the field. */
  readonly showsErrorAtOnce?: boolean;

  /** The choices of a drop-down list. The first is chosen at once, unless `defaultIndex` is -1. */
  readonly options?: readonly string[];
  readonly defaultIndex?: number;

  /** An amount, typed from the cents up, behind `currencyIcon` ("$"). */
  readonly isCurrency?: boolean;
  readonly currencyIcon?: string;
  /** Turns what is typed into what is stored; undefined refuses it. */
  readonly mask?: (typed: string) => string | undefined;
  /** For a form that keeps something else than the text it shows. */
  readonly normalize?: (text: string) => unknown;
  readonly format?: (value: unknown) => string;

  readonly maxLength?: number;
  /** A number in Jamaica, with or without the country's 1 before it. */
  readonly isPhoneNumber?: boolean;
  readonly isPasswordField?: boolean;
  readonly autoCapitalize?: boolean;
  readonly multiline?: boolean;
  readonly numberOfLines?: number;
  readonly returnKeyType?: ReturnKeyTypeOptions;
  readonly isDisabled?: boolean;
  /** Written into the form when the field first appears. */
  readonly value?: string;

  /** Stands under the field in place of its message. */
  readonly hint?: string;
  /** False removes the line under the field. */
  readonly hasHint?: boolean;
  /** Stands beside the label. */
  readonly icon?: ReactNode;
  readonly noPadding?: boolean;
  /** The look of a chat's message field. */
  readonly isMessageField?: boolean;
  /** What a screen reader calls the field, where that isn't its label. */
  readonly accessibilityLabel?: string;
  /** What a screen reader adds to the field's message when something is wrong. */
  readonly accessibilityLabelError?: string | undefined;
  /** For tools that drive the app, and never spoken. It is the field's name unless given. */
  readonly testID?: string;
  /** A rule that asks the bank is being checked. */
  readonly asyncValidating?: boolean;

  /** Asked before a change is stored; true refuses it. */
  readonly onChange?: (next: string, previous: string, name: string) => boolean | undefined;
  /** The text as typed, before it is put into its form. */
  readonly onChanged?: (text: string) => void;
  readonly onFocused?: () => void;
  readonly onBlured?: () => void;
};

export const isNumeric = ({ type }: Pick<FieldDescriptor, 'type'>) =>
  type?.toUpperCase() === 'NUMERIC';

export const isSelectList = (field: Pick<FieldDescriptor, 'type'>) => field.type === 'SELECTLIST';

/** A field for words: unlike a bare descriptor, it begins sentences with a capital unless told not to. */
export const buildField = (field: FieldDescriptor): FieldDescriptor => ({
  autoCapitalize: true,
  ...field,
});
