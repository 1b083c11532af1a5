import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DialogText } from '@/components/dialogs/DialogText';
import { useDialogForm } from '@/components/dialogs/useDialogForm';
import { logEvent } from '@/shared/analytics/analytics';
import { PopupModal, PopupSnackbar } from '@/shared/overlays';
import { storeDataToAsyncStorage } from '@/shared/storage/storage';
import { ACTIVE_OPACITY, color, text } from '@/shared/theme/theme';
import { PasswordPromptTypes, restartPasswordPrompt } from '@/state/actions/auth/passwordPrompt';

const intervals = [
  { label: 'Weekly', type: 'WEEKLY', event: 'Weekly' },
  { label: 'Every 2 Weeks', type: 'BI_WEEKLY', event: 'Bi_weekly' },
  { label: 'Monthly', type: 'MONTHLY', event: 'Monthly' },
] as const;

type Interval = (typeof intervals)[number];

const header = 'Password Prompt';
const offer =
  'Periodically entering your password can help you to remember it. Would you like to use it sometimes?';
const question = 'When would you like to enter your password?';

const setPrompt = (isEnabled: boolean) =>
  void storeDataToAsyncStorage('isPasswordPromptEnabled', isEnabled);

/** Offers to ask for the password now and then, so that it isn't forgotten. */
export function offerPasswordPrompt() {
  PopupModal.show({
    header,
    body: (
      <View style={styles.body}>
        <DialogText>{offer}</DialogText>
        <Text style={styles.remark}>You can always change it in Settings.</Text>
      </View>
    ),
    yesButtonText: 'Yes, Use It',
    yesButtonAction: askInterval,
    noButtonText: 'No',
    noButtonAction: () => setPrompt(false),
  });
}

function askInterval() {
  PopupModal.show({
    header,
    body: <IntervalChoice />,
    yesButtonText: 'Set',
    noButtonText: 'Cancel',
    noButtonAction: () => setPrompt(false),
  });
}

function keep({ type, event }: Interval) {
  setPrompt(true);
  void storeDataToAsyncStorage('passwordPromptType', type);
  restartPasswordPrompt(type);
  PopupSnackbar.show(
    `We'll ask you to log in with your password in ${PasswordPromptTypes[type].words}.`,
    PopupSnackbar.Duration.MEDIUM,
  );
  logEvent(`Enabled_Password_Prompt_${event}`);
}

function IntervalChoice() {
  const [chosen, setChosen] = useState<Interval>();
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
        {intervals.map(interval => (
          <Pressable
            key={interval.type}
            role="radio"
            aria-checked={interval === chosen}
            onPress={() => setChosen(interval)}
            style={({ pressed }) => [
              styles.interval,
              interval === chosen && styles.chosen,
              pressed && styles.pressed,
            ]}
          >
            <Text style={text.body.primary[interval === chosen ? 'light' : 'dark']}>
              {interval.label}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 20 },
  remark: { ...text.body.secondary.dark, ...text.decoration.italic, textAlign: 'center' },
  intervals: { gap: 10 },
  interval: {
    width: 210,
    alignItems: 'center',
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 40,
    borderColor: color.special.darkBlue,
  },
  chosen: { backgroundColor: color.special.darkBlue },
  pressed: { opacity: ACTIVE_OPACITY },
});
