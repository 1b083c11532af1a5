import { type Ref, useImperativeHandle, useRef } from 'react';
import type { TextInput } from 'react-native';
import { type FieldDescriptor, isSelectList } from './FieldDescriptor';
import { StoredTextField } from './StoredTextField';

type TextFieldSetHandle = {
  readonly focusField: (name: string) => void;
  readonly blurField: (name: string) => void;
};

type Props = {
  readonly textFields: readonly FieldDescriptor[];
  /** The return key on the last field. */
  readonly onSubmit?: (() => void) | undefined;
  /** The return key on the last field but one, before the focus moves on. */
  readonly scrollToBottom?: () => void;
  readonly borderColor?: string;
  readonly ref?: Ref<TextFieldSetHandle>;
};

/** Fields of the form around it, one after the other; the return key leads through them. */
export function TextFieldSet({ textFields, onSubmit, scrollToBottom, borderColor, ref }: Props) {
  const inputs = useRef(new Map<string, TextInput>());
  const last = textFields.length - 1;

  useImperativeHandle(ref, () => ({
    focusField: name => inputs.current.get(name)?.focus(),
    blurField: name => inputs.current.get(name)?.blur(),
  }));

  function leave(position: number) {
    if (position === last) return onSubmit?.();
    if (position === last - 1) scrollToBottom?.();

    const next = textFields[position + 1];
    if (!next || isSelectList(next)) inputs.current.get(textFields[position]?.name ?? '')?.blur();
    else inputs.current.get(next.name)?.focus();
  }

  return textFields.map((field, position) => (
    <StoredTextField
      key={field.name}
      field={field}
      borderColor={borderColor}
      blurOnSubmit={position === last}
      returnKeyType={position === last ? 'done' : 'next'}
      onSubmitEditing={() => leave(position)}
      ref={input => {
        if (!input) return;
        inputs.current.set(field.name, input);
        return () => {
          inputs.current.delete(field.name);
        };
      }}
    />
  ));
}
