import { StyleSheet, Text } from 'react-native';
import { useTextScale } from '@/platform/display/useTextScale';
import { formField, text } from '@/shared/theme/theme';
import { FormField } from './FormField';

type Props = {
  readonly label?: string;
  readonly value: string;
  readonly accessibilityLabel?: string;
  /** Greyed, where it might be taken for a field that can be typed into. */
  readonly isDisabled?: boolean;
  /** Why the form can't be sent with it. */
  readonly problem?: string | undefined;
};

/** Stands among a form's fields for what was settled before and can't be changed here. */
export function ShownField({
  label,
  value,
  accessibilityLabel,
  isDisabled = false,
  problem,
}: Props) {
  // What is held together may not fit a line in the largest text, and would break in the middle of a sum.
  const shown = useTextScale() > 1.5 ? value.replaceAll('\u00A0', ' ') : value;
  return (
    <FormField
      primaryLabel={label}
      hideLabel={false}
      hasHint={problem !== undefined}
      secondaryLabel={problem}
      hasError={problem !== undefined}
      isDisabled={isDisabled}
      component={
        <Text
          accessibilityLabel={accessibilityLabel}
          style={[styles.value, !isDisabled && text.decoration.bold]}
        >
          {shown}
        </Text>
      }
    />
  );
}

const styles = StyleSheet.create({
  value: {
    ...formField.text.default,
    paddingHorizontal: formField.content.paddingHorizontal,
    paddingVertical: (formField.content.minHeight - formField.text.default.lineHeight) / 2,
  },
});
