/*
 * Shows a switch for the password reminder and, while it is on, a pill for each interval in
 * promptTypes. Two stored keys lie behind it, one for whether the reminder is enabled and one for
 * the chosen interval, and both are held as local copies by useStoredSetting. The switch and the
 * pills go through the same choose function, which writes the setting and asks for both copies to
 * be read again.
 */
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { PillButton } from '@/components/buttons/PillButton';
import { Separator } from '@/components/Separator';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { text } from '@/shared/theme/theme';
import {
  disablePasswordPrompt,
  enablePasswordPrompt,
  type PasswordPromptType,
  PasswordPromptTypes,
  promptTypes,
} from '@/state/actions/auth/passwordPrompt';
import { SettingsGroup, SwitchRow } from './SettingsRow';
import { useStoredSetting } from './useStoredSetting';

/**
 * Used twice, as the visible text and as the radio group's label for screen readers, so the two
 * can't drift apart.
 */
const question = 'When should we ask you for your password?';

/** Whether, and how often, the login asks for the password in place of a fingerprint or face. */
export function PasswordPromptSetting({ signIn }: { readonly signIn: string }) {
  const [isEnabled, rereadIsEnabled] = useStoredSetting('isPasswordPromptEnabled');
  // Compared with the pills' own types, so a value that is unset or matches none of them leaves no
  // pill selected.
  const [chosen, rereadChosen] = useStoredSetting('passwordPromptType');
  // Three pills at 31% fill 93% of a line, and space-between spreads the other 7% between them; a
  // fourth would wrap. With large text a pill takes a whole line, so that its label fits.
  const width = useIsTextLarge() ? '100%' : '31%';
  // Storage answers after the first render, so the value begins as undefined; the strict
  // comparison shows that as off.
  const isOn = isEnabled === true;

  // An interval turns the prompt on with that interval, and undefined turns it off. The switch
  // therefore has to name an interval when it goes on, and passes 'WEEKLY'.
  function choose(type: PasswordPromptType | undefined) {
    if (type) enablePasswordPrompt(type);
    else disablePasswordPrompt();
    void Promise.all([rereadChosen(), rereadIsEnabled()]);
  }

  return (
    <SettingsGroup>
      <SwitchRow
        icon={images.lockedPadlock}
        title="Password Prompt"
        description={`Set a reminder to help you to remember your password while using ${signIn}`}
        isOn={isOn}
        onSwitch={() => choose(isOn ? undefined : 'WEEKLY')}
      />
      {isOn && (
        <View style={styles.intervals}>
          <Separator marginTop={1} />
          <Text style={text.body.secondary.dark}>{question}</Text>
          <View role="radiogroup" aria-label={question} style={styles.options}>
            {promptTypes.map(type => (
              <PillButton
                key={type}
                labelText={PasswordPromptTypes[type].label}
                isSelected={type === chosen}
                buttonStyle={{ width }}
                onPress={() => choose(type)}
              />
            ))}
          </View>
        </View>
      )}
    </SettingsGroup>
  );
}

const styles = StyleSheet.create({
  intervals: { paddingHorizontal: 15, paddingBottom: 12 },
  options: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginTop: 8,
  },
});
