/*
 * Collects a report type and an explanation and sends them with the card's serial number. Choosing
 * a type raises its warning; submitting without one raises a dialog and sends nothing. After a
 * success the account listing replaces the scenes and the accounts are loaded anew.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { CustomRadioButton } from '@/components/forms/CustomRadioButton';
import { FieldFrame } from '@/components/forms/FieldFrame';
import { FieldInput } from '@/components/forms/FieldInput';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import type { DialogName } from '@/shared/dialogNames';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { text } from '@/shared/theme/theme';
import type { LostOrStolen } from '@/shared/types/cards';
import { getAccounts } from '@/state/actions/accounts/getAccounts';
import { reportLostOrStolen } from '@/state/actions/cards/reportLostOrStolen';
import { toggleActiveModal } from '@/state/actions/global/modal';
import { useAppDispatch } from '@/state/hooks';

/** Reports the card lost or stolen, which can't be undone. */
export function LossReport({ serialNumber }: { readonly serialNumber: string }) {
  const dispatch = useAppDispatch();
  const [type, setType] = useState<LostOrStolen>();
  const [explanation, setExplanation] = useState('');
  const question = `Describe in brief how the card was ${type === 'LOST' ? 'lost' : 'stolen'}:`;

  // Makes one side of the radio button: `choice` is both its text and the value kept as `type`.
  const choice = (choice: LostOrStolen, warning: DialogName) => ({
    text: choice,
    onChange() {
      // The warning asks nothing that this form waits for: the type is set at once.
      dispatch(toggleActiveModal(warning));
      setType(choice);
    },
  });

  async function submit() {
    // Only the type is demanded; an explanation left empty goes out as ''.
    if (!type) {
      dispatch(toggleActiveModal('LostOrStolenNotSelected'));
      return;
    }
    const { ok } = await dispatch(reportLostOrStolen(serialNumber, explanation, type));
    // A failed report leaves the scene, the type and the explanation as they are, ready for
    // another try.
    if (!ok) return;
    // A reset, not a push, so that no way leads back to the form of a card already reported.
    router.reset(sceneNames.ACCOUNT_LISTING);
    // Not awaited: the listing opens without waiting for the new accounts.
    void dispatch(getAccounts());
  }

  return (
    <View style={styles.form}>
      <CustomRadioButton
        labelText="Select a report type"
        value={type}
        leftButton={choice('LOST', 'LostModal')}
        rightButton={choice('STOLEN', 'StolenModal')}
      />
      <Text style={text.body.secondary.dark}>{question}</Text>
      <FieldFrame style={styles.field}>
        <FieldInput
          multiline
          numberOfLines={7}
          value={explanation}
          onChangeText={setExplanation}
          placeholder="Enter explaination here..."
          accessibilityLabel={question}
          testID={accessibilityLabels.manageCreditCard.input}
          style={styles.input}
        />
      </FieldFrame>
      <NextPageButton text="Submit" onSubmit={submit} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 15 },
  field: { height: 150 },
  input: { padding: 15, textAlignVertical: 'top' },
});
