import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/buttons/Button';
import { Container } from '@/components/Container';
import { groundEdge, RadialGradientContainer } from '@/components/grounds/RadialGradientContainer';
import { LongPage } from '@/components/scrolling/LongPage';
import { usePassedProps } from '@/navigation/sceneContext';
import { router } from '@/routing/router';
import { sceneNames } from '@/routing/sceneNames';
import { logEvent } from '@/shared/analytics/analytics';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { getHeightPercentage } from '@/shared/theme/layout';
import { color, PAGE_MARGIN, separator, text } from '@/shared/theme/theme';
import type { TermsMainSection } from '@/shared/types/auth';
import { clearPushNotification } from '@/state/actions/notifications/pushNotification';
import { logout } from '@/state/actions/session/logout';
import { termsAgreement } from '@/state/actions/terms/termsAgreement';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { TermsAndConditionsSection } from './TermsAndConditionsSection';

/** Customers read and accept the bank's terms here before the app opens for them. */
export function TermsAndConditions() {
  const { lastUpdated } = usePassedProps(sceneNames.TERMS_AND_CONDITIONS);
  const mainSections = useAppSelector(state => state.termsAndConditions.mainSections);
  const { top, bottom } = useSafeAreaInsets();

  return (
    <Container style={styles.container}>
      <RadialGradientContainer>
        <LongPage
          groundColor={groundEdge}
          footInset={bottom}
          footer={<TermsAndConditionsFormButtons />}
          contentContainerStyle={[
            styles.content,
            { paddingTop: top + 25, paddingBottom: bottom + 25 },
          ]}
        >
          {mainSections.map((section, position) => (
            <MainSection
              key={section.mainTitle}
              section={section}
              isUpdated={position === 0 && lastUpdated !== null}
              isLast={position === mainSections.length - 1}
            />
          ))}
        </LongPage>
      </RadialGradientContainer>
    </Container>
  );
}

type MainSectionProps = {
  readonly section: TermsMainSection;
  readonly isUpdated: boolean;
  readonly isLast: boolean;
};

function MainSection({ section, isUpdated, isLast }: MainSectionProps) {
  return (
    <>
      <Text role="heading" style={styles.mainTitle}>
        {section.mainTitle}
      </Text>
      {isUpdated && (
        <Text style={styles.update}>Our Terms & Conditions have been updated. Please review.</Text>
      )}
      {section.sections.map(part => (
        <TermsAndConditionsSection key={part.sectionTitle} section={part} />
      ))}
      {!isLast && <View style={styles.separator} />}
    </>
  );
}

function TermsAndConditionsFormButtons() {
  const dispatch = useAppDispatch();
  const { username } = usePassedProps(sceneNames.TERMS_AND_CONDITIONS);
  const version = useAppSelector(state => state.termsAndConditions.lastUpdated);
  const isMessageOpened = useAppSelector(state => state.notifications.pushNotificationOpened);

  function accept() {
    logEvent('T_and_C_Accept_Tapped');
    void termsAgreement.accept(username, version);
    // It would take the place of the home, though nobody has pressed it.
    if (!isMessageOpened) dispatch(clearPushNotification());
    router.reset(sceneNames.ACCOUNT_LISTING);
  }

  function decline() {
    logEvent('T_and_C_Decline_Tapped');
    dispatch(clearPushNotification());
    dispatch(logout());
  }

  return (
    <View style={styles.buttons}>
      <Button
        text="Decline"
        testID={accessibilityLabels.termsAndConditionsFormButtons.declineButton}
        variant="secondary"
        containerStyle={styles.decline}
        textStyle={styles.declineText}
        onPress={decline}
      />
      <Button
        text="Accept"
        testID={accessibilityLabels.termsAndConditionsFormButtons.acceptButton}
        onPress={accept}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The blue ground reaches behind the phone's own controls.
  container: { paddingBottom: 0 },
  content: { paddingHorizontal: PAGE_MARGIN },
  mainTitle: text.title.tertiary.light,
  update: {
    ...text.body.secondary.light,
    color: color.special.yellow,
    marginTop: getHeightPercentage(10),
  },
  separator: { ...separator, opacity: 0.5, marginVertical: getHeightPercentage(30) },
  buttons: { flexDirection: 'row', gap: '8%', marginTop: getHeightPercentage(30) },
  decline: { borderColor: color.light },
  declineText: { color: color.light },
});
