import { View } from 'react-native';
import { formField } from '@/shared/theme/theme';
import { CustomRadioButton, type CustomRadioButtonProps } from './CustomRadioButton';
import { textOf } from './messages';
import { useEntryField } from './useEntryField';

type Choice = { readonly text: string; readonly customText?: string };

export type ChoiceFieldDescriptor = {
  readonly type: 'radiobutton';
  readonly name: string;
  readonly label?: string;
  readonly config: Omit<CustomRadioButtonProps, 'leftButton' | 'rightButton' | 'value'> & {
    readonly leftButton: Choice;
    readonly rightButton: Choice;
  };
  /** Asked before a choice is stored; true refuses it. */
  readonly onChange?: (next: string, previous: string, name: string) => boolean | undefined;
};

/** A choice between two texts, one of which the form around it keeps. */
export function ChoiceField({ field }: { readonly field: ChoiceFieldDescriptor }) {
  const { name, config, onChange } = field;
  const { value, change } = useEntryField(name);
  const chosen = textOf(value);

  function choose(text: string) {
    if (!onChange?.(text, chosen, name)) change(text);
  }

  return (
    <View style={formField.container}>
      <CustomRadioButton
        {...config}
        labelText={field.label ?? config.labelText}
        leftButton={{ ...config.leftButton, onChange: choose }}
        rightButton={{ ...config.rightButton, onChange: choose }}
        value={chosen}
      />
    </View>
  );
}
