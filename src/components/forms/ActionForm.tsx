import type { ReactNode, Ref } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PAGE_MARGIN } from '@/shared/theme/theme';
import { NextPageButton } from '../buttons/NextPageButton';
import type { PressHandler } from '../buttons/useSinglePress';
import { Page } from '../Page';
import { ChoiceField, type ChoiceFieldDescriptor } from './ChoiceField';
import { DateField, type DateFieldDescriptor } from './DateField';
import type { FieldDescriptor } from './FieldDescriptor';
import { TextFieldSet } from './TextFieldSet';

type ComponentDescriptor = { readonly type: 'component'; readonly component?: ReactNode };

export type ActionFormField =
  FieldDescriptor | DateFieldDescriptor | ChoiceFieldDescriptor | ComponentDescriptor;

type Props = {
  readonly fields?: readonly ActionFormField[];
  readonly actionLabel?: string;
  readonly onSubmit?: PressHandler;
  readonly actionDisabled?: boolean;
  /** Stands in place of the button. */
  readonly footer?: ReactNode;
  readonly scrollViewRef?: Ref<ScrollView>;
  readonly contentStyle?: StyleProp<ViewStyle>;
};

/** A whole screen of fields, which belong to the form around it. */
export function ActionForm({
  fields = [],
  actionLabel = '',
  onSubmit,
  actionDisabled,
  footer,
  scrollViewRef,
  contentStyle,
}: Props) {
  return (
    <Page>
      <ScrollView
        ref={scrollViewRef}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, contentStyle]}
      >
        {fields.map((field, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: free elements have no name.
          <Field key={position} field={field} />
        ))}
      </ScrollView>
      {footer ?? (
        <NextPageButton
          text={actionLabel}
          isDisabled={actionDisabled}
          onSubmit={onSubmit}
          withSeparator
        />
      )}
    </Page>
  );
}

function Field({ field }: { readonly field: ActionFormField }) {
  if (isOfType(field, 'component')) return <View>{field.component}</View>;
  if (isOfType(field, 'datepicker')) return <DateField field={field} />;
  if (isOfType(field, 'radiobutton')) return <ChoiceField field={field} />;
  return <TextFieldSet textFields={[field]} />;
}

const isOfType = <Type extends 'component' | 'datepicker' | 'radiobutton'>(
  field: ActionFormField,
  type: Type,
): field is Extract<ActionFormField, { readonly type: Type }> => field.type === type;

const styles = StyleSheet.create({
  content: { padding: PAGE_MARGIN },
});
