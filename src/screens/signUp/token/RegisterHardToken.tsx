/*
 * Takes a nine-digit serial number and registers the token with it. The field's validator decides
 * whether the button is enabled; pressing it dispatches `finishRegistration` with the entry, and a
 * successful result opens the congratulations. A card below the field shows where on the token the
 * number is printed.
 */
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { InfoIcon } from '@/components/buttons/InfoIcon';
import { EntryForm } from '@/components/forms/EntryForm';
import type { FieldDescriptor } from '@/components/forms/FieldDescriptor';
import { TextFieldSet } from '@/components/forms/TextFieldSet';
import { useEntryForm } from '@/components/forms/useEntryForm';
import { usePassedProps } from '@/navigation/sceneContext';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { formConstants } from '@/shared/formConstants';
import { card, spacing } from '@/shared/theme/theme';
import { useAppDispatch } from '@/state/hooks';
import { SignUpPage } from '../frame/SignUpPage';
import { SignUpValidations } from '../signUpValidations';
import { finishRegistration } from './finishRegistration';
import { signUpProgress } from './ringValues';

/**
 * The limit of 9 matches the exact length that the validator demands, so a change to one needs the
 * same change to the other. The name must equal the key in the form's initial values.
 */
const serialNumberField: FieldDescriptor = {
  name: 'serialNumber',
  label: 'Enter Token Serial Number',
  placeholder: 'Example: 209339324',
  type: 'numeric',
  maxLength: 9,
  validations: SignUpValidations.serialNumber,
};

/** Takes the serial number of a token that the customer has collected. */
export function RegisterHardToken() {
  const dispatch = useAppDispatch();
  // May be undefined, in which case the ring values come from `signUpProgress`; a caller that
  // passes its own `progressMapping` has the same page show different progress.
  const passed = usePassedProps(sceneNames.SIGN_UP_REGISTER_HARD_TOKEN);
  const form = useEntryForm(formConstants.linkRSAToken, { initialValues: { serialNumber: '' } });

  async function finish() {
    const hasToken = await dispatch(finishRegistration(form.values.serialNumber));
    // Moves on only when the registration reports a token. Otherwise this component opens nothing,
    // and the entry stays in the form for another press.
    if (hasToken) router.push(sceneNames.SIGN_UP_CONGRATULATIONS);
  }

  return (
    <SignUpPage
      headerTitle="Register your Hard Token"
      headerSubTitle="Now that you have your token in hand,  you can complete registration."
      {...(passed?.progressMapping ?? signUpProgress).registerHardToken}
      nextButtonText="FINISH SETUP"
      isNextButtonEnabled={form.isValid}
      onSubmit={finish}
    >
      <EntryForm form={form}>
        <TextFieldSet textFields={[serialNumberField]} />
      </EntryForm>
      <View style={styles.card}>
        <View style={styles.hint}>
          <InfoIcon />
          <Text style={styles.hintText}>
            You can find your serial number on the back of your Security hard token.
          </Text>
        </View>
        <images.rsaTokenBackWithSerialNumber width="70%" style={styles.picture} />
      </View>
    </SignUpPage>
  );
}

/**
 * The hint's text takes the width that the icon leaves, and so wraps beside it.
 */
const styles = StyleSheet.create({
  card: card.raised,
  hint: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  hintText: { ...card.text.tertiary, flex: 1 },
  picture: { alignSelf: 'center', marginTop: spacing.medium },
});
