import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DialogText } from '@/components/dialogs/DialogText';
import { useDialogForm } from '@/components/dialogs/useDialogForm';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { storeDataToAsyncStorage } from '@/shared/storage/storage';
import { color, text } from '@/shared/theme/theme';
import {
  enablePasswordPrompt,
  type PasswordPromptType,
  PasswordPromptTypes,
  promptTypes,
} from '@/state/actions/auth/passwordPrompt';

const header = 'Password Prompt';
const offer =
  'Periodically entering your password can help you to remember it. Would you like to use it sometimes?';
const question = 'When would you like to enter your password?';

const decline = () => void storeDataToAsyncStorage('isPasswordPromptEnabled', false);

/** Offers to ask for the password now and then, so that it isn't forgotten. */
export async function offerPasswordPrompt() {
  const isWanted = await PopupModal.confirm({
    header,
    body: (
      <View style={styles.body}>
        <DialogText>{offer}</DialogText>
        <Text style={styles.remark}>You can always change it in Settings.</Text>
      </View>
    ),
    yesButtonText: 'Yes, Use It',
    noButtonText: 'No',
    noButtonAction: decline,
  });
  if (!isWanted) return;

  await PopupModal.ask({
    header,
    body: <IntervalChoice />,
    yesButtonText: 'Set',
    noButtonText: 'Cancel',
    noButtonAction: decline,
  });
}

function keep(type: PasswordPromptType) {
  enablePasswordPrompt(type);
  PopupSnackbar.show(
    `We'll ask you to log in with your password in ${PasswordPromptTypes[type].words}.`,
    PopupSnackbar.Duration.MEDIUM,
  );
}

function IntervalChoice() {
  const [chosen, setChosen] = useState<PasswordPromptType>();
  useDialogForm({
    isComplete: chosen !== undefined,
    onSubmit: () => {
      if (chosen) keep(chosen);
    },
  });

  return (
    <View style={styles.body}>
      <DialogText>{question}</DialogText>
      <View role="radiogroup" style={styles.intervals}>
        {promptTypes.map(interval => (
          <Touchable
            key={interval}
            role="radio"
            aria-checked={interval === chosen}
            onPress={() => setChosen(interval)}
            style={[styles.interval, interval === chosen && styles.chosen]}
          >
            <Text style={text.body.primary[interval === chosen ? 'light' : 'dark']}>
              {PasswordPromptTypes[interval].label}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 20 },
  remark: { ...text.body.secondary.dark, ...text.decoration.italic, textAlign: 'center' },
  intervals: { maxWidth: '100%', gap: 10 },
  interval: {
    minWidth: 210,
    alignItems: 'center',
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 40,
    borderColor: color.special.darkBlue,
  },
  chosen: { backgroundColor: color.special.darkBlue },
});
