/*
 * Lists what is needed for signing up and holds the customer back until they agree to the terms.
 * The texts, the pictures and the requirements come from SignUpConfig; the only state is whether
 * the box is checked, and that alone enables the button to the verification scene. Pressing a
 * requirement opens a popup that explains it and leaves the agreement as it was.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { Checkbox } from '@/components/forms/Checkbox';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { PopupModal } from '@/shared/overlays';
import { card, PAGE_MARGIN, spacing, text } from '@/shared/theme/theme';
import { SignUpGround } from '../frame/SignUpGround';
import { SignUpConfig } from '../signUpConfig';
import { TouchableCard } from './TouchableCard';

/**
 * Read once, when the module loads. The titles of the requirements serve as React keys below, so
 * no two may be the same.
 */
const { heading, description, agreement, requirementInformation } = SignUpConfig.ProfileSetup;

/** What the customer should have at hand, and what they agree to. */
export function SignUpRequirements() {
  // Starts unchecked and is kept only here, so a newly mounted screen asks for the agreement
  // again.
  const [isChecked, setIsChecked] = useState(false);

  function toggleAgreement() {
    // isChecked still holds the value from before the press, so the event is logged when the box
    // gets checked and not when it is cleared.
    if (!isChecked) logEvent('Sign_Up_Requirements_Terms_Checked');
    setIsChecked(!isChecked);
  }

  function begin() {
    router.push(sceneNames.SIGN_UP_USER_VERIFICATION);
    logEvent('Sign_Up_Requirements_Next_Btn_Pressed');
  }

  return (
    <SignUpGround showBackgroundGraphics>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <View style={styles.needs}>
          <Text role="heading" style={[styles.heading, styles.centred]}>
            {heading}
          </Text>
          <Text style={[text.body.primary.dark, styles.centred]}>{description}</Text>
          <View style={styles.requirements}>
            {requirementInformation.map(requirement => (
              <Requirement key={requirement.title} {...requirement} />
            ))}
          </View>
        </View>
        <Checkbox isChecked={isChecked} onPress={toggleAgreement} text={agreement} />
      </ScrollView>
      <NextPageButton text="NEXT" textonly width="90%" isDisabled={!isChecked} onSubmit={begin} />
    </SignUpGround>
  );
}

/**
 * Taken from the configuration itself, so a field added to or dropped from its entries changes
 * these props as well.
 */
type RequirementProps = (typeof requirementInformation)[number];

function Requirement({ image: Picture, title, dialog, event }: RequirementProps) {
  // Each requirement brings its own event name and dialog, so a new entry in the configuration
  // needs no code here.
  function explain() {
    logEvent(event);
    PopupModal.show(dialog);
  }

  return (
    <TouchableCard
      label={`${title} More Details Action`}
      onPress={explain}
      style={styles.requirement}
    >
      <Picture width="80%" height={75} />
      <Text style={[card.text.primary, styles.centred]}>{title}</Text>
    </TouchableCard>
  );
}

/**
 * The block of needs grows to fill the page and centres its content, which keeps the checkbox at
 * the bottom when there is room. The requirements share their row equally through flex: 1.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: spacing.xlarge, padding: PAGE_MARGIN },
  needs: { flexGrow: 1, justifyContent: 'center', gap: spacing.large },
  heading: { ...text.title.secondary.dark, ...text.decoration.bold },
  centred: { textAlign: 'center' },
  requirements: { flexDirection: 'row', gap: 15, marginVertical: spacing.large },
  requirement: { flex: 1, paddingVertical: 22 },
});
