/*
 * Draws a form whose inputs are decided at run time by the merchant fields passed to the scene,
 * with a nickname input added at the end. The form's values feed both the validation and the
 * `payee` object, which is rebuilt on each render and handed to `saveBillPayee`. Saving can start
 * from the footer button or from the text fields, and both go through the same `save`.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { useSinglePress } from '@/components/buttons/useSinglePress';
import type { FieldDescriptor } from '@/components/forms/FieldDescriptor';
import { TextFieldSet } from '@/components/forms/TextFieldSet';
import { useEntryForm } from '@/components/forms/useEntryForm';
import { FormPage } from '@/components/manage/FormPage';
import type { LongPageHandle } from '@/components/scrolling/LongPage';
import { usePassedProps } from '@/navigation/sceneContext';
import { sceneNames } from '@/routing/sceneNames';
import { formConstants } from '@/shared/formConstants';
import {
  describeMerchantField,
  initialValuesOf,
  type MerchantValues,
  newMappings,
} from '@/shared/products/merchantFields';
import { toTitleCase } from '@/shared/texts/strings';
import { spacing, text } from '@/shared/theme/theme';
import type { MerchantField } from '@/shared/types/payments';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { newNicknameProblem, newValueProblem, problemsOf } from '../payeeProblems';
import { saveBillPayee } from './addingAPayee';

/** A new payee: the fields that its merchant asks for, and a nickname. */
export function AddNewPayee() {
  const dispatch = useAppDispatch();
  // Lets the text fields ask the page to scroll to its end. The ref is null until the page is
  // mounted, hence the optional call.
  const page = useRef<LongPageHandle>(null);
  const { selectedMerchant: merchant, fields } = usePassedProps(sceneNames.ADD_NEW_PAYEE);
  const payees = useAppSelector(state => state.billPayee.billPayeeAccounts);
  const form = useEntryForm<MerchantValues>(formConstants.addpayee, {
    initialValues: { ...initialValuesOf(fields), nickName: '' },
    // `nickName` comes after the spread, so its own check wins over an entry of the same name from
    // the merchant's fields. It is checked against the stored payees, which the merchant's fields
    // are not given.
    validate: values => ({
      ...problemsOf(fields, values, newValueProblem),
      nickName: newNicknameProblem(values.nickName ?? '', payees),
    }),
  });
  const payee = {
    merchantFieldMappings: newMappings(fields, form.values),
    merchantId: merchant.merchantId,
    payeeNickname: form.values.nickName ?? '',
  };
  // The button is disabled while the form is invalid, but the submit of the text fields has no
  // such bar, so validity is tested again here before anything is dispatched.
  const save = useSinglePress(() => form.isValid && dispatch(saveBillPayee(payee)));

  return (
    <FormPage
      ref={page}
      form={form}
      footer={
        <NextPageButton text="Save" withSeparator isDisabled={!form.isValid} onSubmit={save} />
      }
    >
      <View style={styles.merchant}>
        <Fact label="Merchant Name" value={merchant.merchantName} />
        <Fact label="Category" value={merchant.categoryName} />
      </View>
      <TextFieldSet
        textFields={[...fields.map(describeNewField), nicknameField]}
        scrollToBottom={() => page.current?.scrollToEnd()}
        onSubmit={save}
      />
    </FormPage>
  );
}

const Fact = ({ label, value }: { readonly label: string; readonly value: string }) => (
  <Text style={text.body.secondary.dark}>
    {label}: <Text style={text.decoration.bold}>{toTitleCase(value)}</Text>
  </Text>
);

/**
 * The merchant's hint doubles as the accessibility label for an error. A required field gets an
 * asterisk: a label of 'Account' is shown as 'Account*', while an optional one keeps its label.
 */
function describeNewField(merchantField: MerchantField): FieldDescriptor {
  const field = {
    ...describeMerchantField(merchantField),
    accessibilityLabelError: merchantField.hint,
  };
  return field.required ? { ...field, label: `${field.label}*` } : field;
}

/**
 * The name must match the `nickName` key in the initial values, the validation and `payee`. This
 * descriptor does not pass through `describeNewField`, so its label gets no asterisk.
 */
const nicknameField: FieldDescriptor = {
  name: 'nickName',
  label: 'Bill Nickname',
  placeholder: 'Enter Nickname',
  maxLength: 60,
};

const styles = StyleSheet.create({
  merchant: { gap: spacing.small, marginBottom: spacing.xlarge },
});
