/*
 * Lets the customer pick a carrier and type a number and nickname. The two kinds of input take
 * different ways: the carrier is written straight to the store, while the text fields belong to
 * the form around this component. It therefore has to be rendered inside such a form. Mounting it
 * also fetches the payees anew.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { CustomRadioButton } from '@/components/forms/CustomRadioButton';
import type { FieldDescriptor } from '@/components/forms/FieldDescriptor';
import { TextFieldSet } from '@/components/forms/TextFieldSet';
import { type ServiceProvider, serviceProvider } from '@/shared/products/topUpRecipients';
import { palette } from '@/shared/theme/palette';
import { formField } from '@/shared/theme/theme';
import { getBillPayees } from '@/state/actions/payments/billPayee';
import { setMobileTopUpServiceProvider } from '@/state/actions/topUp/recipients';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { exampleNumber, longestNickname } from './recipientProblems';

type Props = {
  readonly saveRecipient: () => void;
  /** It stands on a white card, where its fields need an outline. */
  readonly isContained?: boolean;
};

/** Carrier, number and nickname of a new recipient; `useNewRecipient` holds and saves them. */
export function AddMobileTopUpRecipientForm({ saveRecipient, isContained = false }: Props) {
  const dispatch = useAppDispatch();
  // The radio buttons show what the store holds, so a choice made before this component mounted
  // appears as selected.
  const carrier = useAppSelector(state => state.addMobileTopUpRecipient.serviceProvider);
  const outline = isContained ? palette.grey.d2d7db : undefined;
  // One text serves as both the label and the stored value. That is what lets `value={carrier}` be
  // matched with a button, so a label can't be reworded here without changing what is stored.
  const choice = (text: ServiceProvider) => ({
    text,
    onChange: () => dispatch(setMobileTopUpServiceProvider(text)),
  });

  // Numbers and nicknames in use are refused, so the list must be the bank's latest.
  useEffect(() => void dispatch(getBillPayees()), [dispatch]);

  return (
    <>
      <View style={formField.container}>
        <CustomRadioButton
          labelText="SERVICE PROVIDER"
          leftButton={choice(serviceProvider.DIGICEL)}
          rightButton={choice(serviceProvider.FLOW)}
          value={carrier}
        />
      </View>
      <TextFieldSet textFields={fields} onSubmit={saveRecipient} borderColor={outline} />
    </>
  );
}

/**
 * Kept outside the component, so the same array is passed on each render. Each `name` is the key
 * of the field's value in the form, and whoever reads the values must use the same key. The
 * nickname's limit is shared with `recipientProblems`, which keeps typing and checking in
 * agreement.
 */
const fields: readonly FieldDescriptor[] = [
  {
    name: 'mobileNumber',
    label: 'Prepaid Mobile Number',
    placeholder: `Eg: ${exampleNumber}`,
    accessibilityLabel: 'Mobile Number',
    type: 'numeric',
    maxLength: 10,
    isPhoneNumber: true,
  },
  {
    name: 'nickname',
    label: 'Recipient Name',
    placeholder: 'Enter Recipient Nickname',
    accessibilityLabel: 'Recipient Nickname',
    autoCapitalize: true,
    maxLength: longestNickname,
  },
];
