/*
 * Draws a card with one line each of title and body, which unfolds to the full body and its
 * actions while selected. The card doesn't remember whether it is open: a press prepares an
 * animation and calls `onSelection`, and the parent's new `isSelected` decides what shows. Being
 * read is the parent's to say as well. Large text drops the icon and puts the time below the
 * title.
 */
import type { ReactNode } from 'react';
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { TextRuns } from '@/components/text/TextRuns';
import { useIsTextLarge } from '@/components/text/useIsTextLarge';
import { bankNow, readBankTime } from '@/shared/dates/bankTime';
import type { RichText } from '@/shared/texts/RichText';
import { card, color, shadow, text } from '@/shared/theme/theme';

type Props = {
  readonly icon: ReactNode;
  readonly title: string;
  readonly body: RichText;
  /** When it came. */
  readonly since: string | null;
  readonly isRead: boolean;
  readonly isSelected: boolean;
  /**
   * Called whether the card is open or closed, so the parent decides what a press on an open card
   * does.
   */
  readonly onSelection: () => void;
  /** What the customer can do with it, once it is expanded. */
  readonly children?: ReactNode;
};

/**
 * Takes 150 milliseconds; created once and shared by the cards.
 */
const unfolding = LayoutAnimation.create(150, 'easeInEaseOut', 'opacity');

/** An offer or a message: a line of it, or all of it while it is selected. */
export function NotificationCard({
  icon,
  title,
  body,
  since,
  isRead,
  isSelected,
  onSelection,
  children,
}: Props) {
  // Large words need the card's whole width.
  const isTextLarge = useIsTextLarge();
  // An open card gives its title two lines, or as many as it needs with large text, since
  // undefined lifts the limit. A closed card gives it one line either way.
  const expandedTitleLines = isTextLarge ? undefined : 2;

  function press() {
    // Has to come before `onSelection`: it animates the next layout change, which is the one that
    // the new selection brings.
    LayoutAnimation.configureNext(unfolding);
    onSelection();
  }

  // While unread, the title is bold whether the card is open or closed, but the body only while it
  // is closed. A card without `since` shows no time.
  return (
    <View style={styles.card}>
      <Touchable
        role="button"
        aria-expanded={isSelected}
        once
        onPress={press}
        style={styles.summary}
      >
        {!isTextLarge && icon}
        <View style={styles.words}>
          <View style={!isTextLarge && styles.heading}>
            <Text
              numberOfLines={isSelected ? expandedTitleLines : 1}
              style={[styles.title, !isRead && styles.unread]}
            >
              {title}
            </Text>
            {since ? (
              <Text style={styles.time}>{readBankTime(since).fromNow(bankNow())}</Text>
            ) : null}
          </View>
          <Text
            numberOfLines={isSelected ? undefined : 1}
            style={[text.body.secondary.dark, !isRead && !isSelected && styles.unread]}
          >
            <TextRuns>{body}</TextRuns>
          </Text>
        </View>
        {!isRead && <View role="img" aria-label="Unread" style={styles.dot} />}
      </Touchable>
      {/* Beside the summary, not in it: a screen reader can't reach a button within a button. */}
      {isSelected && children && <View style={styles.actions}>{children}</View>}
    </View>
  );
}

/**
 * The padding goes to the summary and the actions instead of the card, so the touchable area
 * reaches the card's edges and the actions still line up with the text's margins.
 */
const { padding, backgroundColor } = card.default;

/**
 * The dot is positioned absolutely, so the words don't shift when it disappears.
 */
const styles = StyleSheet.create({
  card: { ...card.shape.roundedSquare, ...shadow, backgroundColor },
  summary: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, padding },
  words: { flex: 1, gap: 2 },
  heading: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: 8,
  },
  title: { ...text.body.primary.dark, flexShrink: 1 },
  time: { ...text.body.tertiary.grey, flexShrink: 0 },
  unread: text.decoration.bold,
  dot: {
    position: 'absolute',
    top: 8,
    left: 8,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: color.special.red,
  },
  actions: { gap: 10, paddingHorizontal: padding, paddingBottom: padding },
});
