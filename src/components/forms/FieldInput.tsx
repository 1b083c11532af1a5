/*
 * Lays the shared input style under the caller's own and offers a default placeholder colour,
 * which a `placeholderTextColor` among the props replaces.
 */
import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { formField } from '@/shared/theme/theme';

type Props = TextInputProps & { readonly ref?: Ref<TextInput> };

/** The bare input inside a `FieldFrame`. */
export const FieldInput = ({ style, ...input }: Props) => (
  <TextInput
    placeholderTextColor={formField.text.placeholder.color}
    {...input}
    style={[formField.input, style]}
  />
);
