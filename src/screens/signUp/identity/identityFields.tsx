/*
 * Describes the fields that the identity steps show, with their limits, validations and help
 * icons. The descriptors are plain data that TextFieldSet draws, and their names are the keys
 * under which a form keeps the values, as in `form.values.pin`.
 */
import { InfoIcon } from '@/components/buttons/InfoIcon';
import type { FieldDescriptor } from '@/components/forms/FieldDescriptor';
import { logEvent } from '@/shared/analytics/analytics';
import type { DialogName } from '@/shared/dialogNames';
import { PopupModal } from '@/shared/overlays';
import { SignUpValidations } from '../signUpValidations';

/**
 * The dialog opens with or without an event; leaving the event out merely means that the press is
 * not logged.
 */
function helpIcon(dialog: DialogName, event?: string) {
  function explain() {
    PopupModal.show(dialog);
    if (event) logEvent(event);
  }
  return <InfoIcon onPress={explain} />;
}

export const cardNumberField: FieldDescriptor = {
  name: 'cardNumber',
  label: 'Last 4 Digits of Lumio/Debit Card Number',
  placeholder: 'Example: 4567',
  type: 'numeric',
  maxLength: 4,
  validations: SignUpValidations.cardNumber,
  icon: helpIcon('LocateCardNumber', 'Sign_Up_Verify_User_Card_Num_Info_Icon'),
};

/** `helpEvent` reports a press on its information icon. */
export const getPinField = (helpEvent?: string): FieldDescriptor => ({
  name: 'pin',
  label: 'Enter your lumio/debit card PIN',
  placeholder: 'Example: 1234',
  type: 'numeric',
  maxLength: 4,
  isPasswordField: true,
  validations: SignUpValidations.pin,
  icon: helpIcon('PinInfo', helpEvent),
});

/**
 * The keys are also the texts of the radio buttons. `satisfies` checks the descriptors yet keeps
 * the two literal keys, where a plain Record annotation would widen them to string.
 */
export const taxNumberFields = {
  TRN: {
    name: 'trn',
    label: 'Enter your TRN',
    placeholder: 'Example: 123456789',
    type: 'numeric',
    maxLength: 9,
    validations: SignUpValidations.trn,
  },
  'TIN/SSN': {
    name: 'tin',
    label: 'Enter your Identification Number',
    placeholder: 'Example: 123456789',
    maxLength: 16,
    autoCapitalize: true,
    validations: SignUpValidations.tin,
  },
} satisfies Record<string, FieldDescriptor>;

/**
 * Follows from the table, so a kind added there is accepted here without a second list.
 */
export type TaxNumberIdentifier = keyof typeof taxNumberFields;
