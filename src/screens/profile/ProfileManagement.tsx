/*
 * Joins the details that can only be read with the form for those that can be changed.
 * useProfileForm supplies the data, the form and the update; while held is undefined, a spinner
 * takes the place of the details and the fields are absent. useIsTyping reduces the page to its
 * title and the fields for as long as the keyboard is up.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { CardBand, HEADER_CARD_GAP } from '@/components/accountCard/CardHeader';
import { NextPageButton } from '@/components/buttons/NextPageButton';
import { Container } from '@/components/Container';
import { EntryForm } from '@/components/forms/EntryForm';
import { HeaderBand } from '@/components/grounds/HeaderBand';
import { Spinner } from '@/components/Spinner';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { useHeaderHeight } from '@/components/useHeaderHeight';
import { card, PAGE_MARGIN, text } from '@/shared/theme/theme';
import { ContactFields } from './ContactFields';
import { PersonalDetails } from './PersonalDetails';
import { useIsTyping } from './useIsTyping';
import { useProfileForm } from './useProfileForm';

/** What the bank knows of its customer, who can change how it reaches them. */
export function ProfileManagement() {
  // Moves the scroll view itself and not just its content, so the content is cut off at the header
  // instead of passing beneath it.
  const headerHeight = useHeaderHeight();
  const { form, held, isLeftAlone, canUpdate, onUpdate } = useProfileForm();
  // The details, the hint and the update button make room while the keyboard is up, so an update
  // can be sent only after it is closed. EntryForm keeps its place among its siblings throughout;
  // if it were mounted anew, the field would lose its focus and the keyboard would close again.
  const isTyping = useIsTyping();
  // The fields then come up to the header, and their labels can't be read on blue.
  const isCrowded = useIsTextLarge() || isTyping;

  // Taps are "handled" so that a control in the scroll view reacts to the first touch while the
  // keyboard is up, which would otherwise only close the keyboard.
  return (
    <Container>
      <View style={styles.ground}>{isCrowded ? <HeaderBand /> : <CardBand />}</View>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        style={{ marginTop: headerHeight }}
        contentContainerStyle={styles.page}
      >
        <View style={styles.card}>
          <View style={styles.header}>
            <images.zavLogo height={28} />
            <Text role="heading" style={[card.text.primary, styles.title]}>
              Online Profile
            </Text>
          </View>
          {!held && <Spinner size="large" style={styles.spinner} />}
          {held && !isTyping && <PersonalDetails details={held} />}
        </View>
        {held && !isTyping && (
          <Text style={text.body.secondary.dark}>Please select a field you wish to edit</Text>
        )}
        <EntryForm form={form}>{held && <ContactFields isLeftAlone={isLeftAlone} />}</EntryForm>
      </ScrollView>
      {!isTyping && (
        <NextPageButton
          text="Update"
          textonly
          withSeparator
          isDisabled={!canUpdate}
          onSubmit={onUpdate}
        />
      )}
    </Container>
  );
}

/**
 * The ground is positioned absolutely and rendered before the scroll view, so it lies behind the
 * card and takes no space from it.
 */
const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, right: 0 },
  page: { flexGrow: 1, gap: 15, paddingHorizontal: PAGE_MARGIN, paddingTop: HEADER_CARD_GAP },
  card: card.raised,
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  title: { flexShrink: 1 },
  spinner: { marginVertical: 60 },
});
