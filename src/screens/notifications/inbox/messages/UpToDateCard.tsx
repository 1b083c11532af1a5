/*
 * Tells the customer that the chosen filter has no messages, with a note that depends on the
 * filter.
 */
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { card, iconSize, text } from '@/shared/theme/theme';

/**
 * The keys also define which filters the card accepts. "All" has no note, so the caller must leave
 * the card out for it, and the type check holds it to that.
 */
const notes = {
  Unread: "You're all caught up.",
  Read: 'Catch up on all the unread messages that are waiting for you.',
};

/** Stands where a filter leaves no message. */
export function UpToDateCard({ filter }: { readonly filter: keyof typeof notes }) {
  // Large text may break the title into several lines; otherwise it is held to one and cut off
  // where it doesn't fit.
  const isTextLarge = useIsTextLarge();
  const title = `You Have No ${filter} Messages`;
  return (
    <View
      testID={accessibilityLabels.notificationsListPage.upToDateCard}
      role="group"
      aria-label={title}
      style={styles.card}
    >
      <images.notifications width={iconSize.large} height={iconSize.large} />
      <View style={styles.words}>
        <Text numberOfLines={isTextLarge ? undefined : 1} style={styles.title}>
          {title}
        </Text>
        <Text style={card.text.tertiary}>{notes[filter]}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...card.raised, flexDirection: 'row', gap: 12 },
  title: { ...card.text.tertiary, ...text.decoration.bold },
  words: { flex: 1, gap: 2 },
});
