import { View } from 'react-native';
import type { FieldDescriptor } from '@/components/forms/FieldDescriptor';
import { phoneMask } from '@/components/forms/phoneMask';
import { TextFieldSet } from '@/components/forms/TextFieldSet';
import { type ContactDetails, validators } from './contactDetails';
import { Pair } from './Pair';

type Name = keyof ContactDetails;

type Props = {
  /** Whether a field still holds what the bank has, while another one was changed. */
  readonly isLeftAlone: (name: Name) => boolean;
};

const phoneField = { type: 'NUMERIC', maxLength: 20, mask: phoneMask };

const fields: Record<Name, Omit<FieldDescriptor, 'name'>> = {
  email: {
    label: 'Email Address',
    placeholder: 'Enter Email Address',
    maxLength: 50,
    validations: validators.email,
  },
  cellPhone: {
    ...phoneField,
    label: 'Cellphone Number',
    placeholder: 'Enter Cellphone Number',
    validations: validators.phoneNumber,
  },
  homePhone: {
    ...phoneField,
    label: 'Home Number',
    placeholder: 'Enter Home Number',
    validations: validators.homePhoneNumber,
  },
};

/** Each field is a set of its own: most change just one, so the return key doesn't lead on. */
export function ContactFields({ isLeftAlone }: Props) {
  const field = (name: Name) => (
    <TextFieldSet textFields={[{ ...fields[name], name, showsErrorAtOnce: isLeftAlone(name) }]} />
  );

  return (
    <View>
      {field('email')}
      <Pair first={field('cellPhone')} second={field('homePhone')} />
    </View>
  );
}
