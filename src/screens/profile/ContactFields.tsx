import { View } from 'react-native';
import type { FieldDescriptor } from '@/components/forms/FieldDescriptor';
import { phoneMask } from '@/components/forms/phoneMask';
import { TextFieldSet } from '@/components/forms/TextFieldSet';
import { validators } from './contactDetails';
import { Pair } from './Pair';

const email: FieldDescriptor = {
  name: 'email',
  label: 'Email Address',
  placeholder: 'Enter Email Address',
  maxLength: 50,
  validations: validators.email,
};

const phoneField = { type: 'NUMERIC', maxLength: 20, mask: phoneMask };

const cellPhone: FieldDescriptor = {
  ...phoneField,
  name: 'cellPhone',
  label: 'Cellphone Number',
  placeholder: 'Enter Cellphone Number',
  validations: validators.phoneNumber,
};

const homePhone: FieldDescriptor = {
  ...phoneField,
  name: 'homePhone',
  label: 'Home Number',
  placeholder: 'Enter Home Number',
  validations: validators.homePhoneNumber,
};

/** Each field is a set of its own: most change just one, so the return key doesn't lead on. */
export const ContactFields = () => (
  <View>
    <TextFieldSet textFields={[email]} />
    <Pair
      first={<TextFieldSet textFields={[cellPhone]} />}
      second={<TextFieldSet textFields={[homePhone]} />}
    />
  </View>
);
