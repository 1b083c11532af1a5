/*
 * Holds the questions that the set-up of Quick Send asks: an introduction, whether to go on
 * without the sensor, what will be kept on the phone, and which account to use. Each opens a modal
 * and returns its answer to the caller, which decides on the next step. The first three need only
 * a button; the last returns the chosen account as well.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { AccountPicker } from '@/components/accounts/AccountPicker';
import { DialogText } from '@/components/dialogs/DialogText';
import { useDialogForm } from '@/components/dialogs/useDialogForm';
import type { BiometryKind } from '@/platform/security/biometrics';
import { formatMoneyWithSign, isKnown, unknownFigure } from '@/shared/money/money';
import { PopupModal } from '@/shared/overlays';
import { lastFourOf } from '@/shared/texts/masks';
import { getHeightPercentage } from '@/shared/theme/layout';
import { color, spacing, text } from '@/shared/theme/theme';
import type { BankAccount } from '@/shared/types/accounts';
import { useAppSelector } from '@/state/hooks';
import { selectSavingsCheckings } from '@/state/selectors/accounts';
import { DialogQuestion } from '../DialogQuestion';

const introduction =
  'Quick Send allows you to securely send cash to friends and family even faster.';

export const introduceQuickSend = () =>
  PopupModal.ask({
    header: 'Quick Send',
    body: (
      <View style={styles.introduction}>
        <DialogText>{introduction}</DialogText>
        <images.quickSendSetupImage width={2 * pictureHeight} height={pictureHeight} />
      </View>
    ),
    yesButtonText: 'Setup Quick Send',
    noButtonText: 'Cancel',
  });

/**
 * Three outcomes matter to checkBiometricForQuickSend: "yes" goes on without the sensor, "no"
 * starts the search for a sensor again, and anything else stops the set-up.
 */
export const askToGoOnWithoutSensor = () =>
  PopupModal.ask({
    header: 'Enable Quick Send',
    body: 'Do you wish to use Quick Send without Biometric Authentication?',
    yesButtonText: 'Yes',
    noButtonText: 'No, use biometry',
  });

/**
 * The warning about another customer appears only when their Quick Send would be replaced. The
 * last point depends on the sensor, and null stands for going without one.
 */
export const tellWhatIsKept = (sensor: BiometryKind | null, isAnothers: boolean) =>
  PopupModal.ask({
    header: 'Setup Quick Send',
    body: (
      <DialogQuestion request="Please note the following:">
        {isAnothers && <Point words="Another customer's Quick Send on this device will end." />}
        <Point words="Your beneficiaries will be saved to this device." />
        <Point words={describeVerification(sensor)} />
      </DialogQuestion>
    ),
    yesButtonText: 'Enable',
    noButtonText: 'Cancel',
  });

/**
 * The dialog passes its submit function to the question, and the account given to it becomes the
 * dialog's fields.
 */
export const askForAccount = () =>
  PopupModal.askForFields<BankAccount>(
    { header: 'Quick Send Account', yesButtonText: 'Select Account', noButtonText: 'Cancel' },
    submit => <AccountQuestion onSubmit={submit} />,
  );

function describeVerification(sensor: BiometryKind | null): string {
  // A sensor of true has no name of its own and is called "Fingerprint"; any other kind is put
  // into the sentence by its own value. Null leads to the sentence about the username instead.
  return sensor === null
    ? 'Your username will be saved so you can securely verify your Quick Actions.'
    : `Your Quick Actions will be securely verified using ${sensor === true ? 'Fingerprint' : sensor}.`;
}

/**
 * The dot is decoration, so screen readers are told to skip it. The words take the remaining
 * width, which keeps wrapped lines clear of the dot.
 */
const Point = ({ words }: { readonly words: string }) => (
  <View style={styles.point}>
    <Text aria-hidden style={styles.dot}>
      •
    </Text>
    <Text style={styles.words}>{words}</Text>
  </View>
);

function AccountQuestion({ onSubmit }: { readonly onSubmit: (account: BankAccount) => void }) {
  const accounts = useAppSelector(selectSavingsCheckings);
  // Starts out undefined, so no account is chosen beforehand, not even when there is just one.
  const [chosen, setChosen] = useState<BankAccount>();
  // The form counts as complete only with an account chosen. The check inside onSubmit repeats
  // this, so that undefined can never be handed on as an account.
  useDialogForm({ isComplete: chosen !== undefined, onSubmit: () => chosen && onSubmit(chosen) });

  return (
    <DialogQuestion request="Select the account you wish to use with Quick Send.">
      <AccountPicker
        label="Quick Send Account"
        placeholder="Select Account"
        theme="contrasted"
        accounts={accounts}
        chosen={chosen}
        describe={describeAccount}
        onChoose={setChosen}
      />
    </DialogQuestion>
  );
}

function describeAccount(account: BankAccount): string {
  // An empty alias counts as none, which is why this uses || and not ??. "Rent" is shown as
  // "RENT", while an account type appears as it is.
  const name = account.alias?.toUpperCase() || account.accountType;
  const { accountBalance } = account;
  const balance = isKnown(accountBalance) ? formatMoneyWithSign(accountBalance) : unknownFigure;
  // The no-break space keeps the balance and its currency together when the line wraps.
  return `${name} (${lastFourOf(account.accountNumber)}) ${balance}\u00a0${account.currency}`;
}

/**
 * At most 130 high, and so at most 260 wide, as the introduction draws it twice as wide as high.
 * Worked out once when the module loads, so it doesn't follow later changes in the size of the
 * screen.
 */
const pictureHeight = Math.min(getHeightPercentage(115), 130);

const styles = StyleSheet.create({
  introduction: { alignItems: 'center', gap: spacing.large },
  point: { flexDirection: 'row', gap: 10, paddingVertical: spacing.xsmall },
  dot: { ...text.body.secondary.dark, ...text.decoration.bold, color: color.special.darkBlue },
  words: { ...text.body.secondary.dark, flex: 1 },
});
