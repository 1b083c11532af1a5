/*
 * Draws a bordered card with a round badge that straddles its top edge, the words below it, and
 * buttons under the card if the caller passes some. The kind picks the badge's content: a logo, a
 * spinner or an error sign. An error also turns the border and badge red.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { images } from '@/assets/images/images';
import { Spinner } from '@/components/Spinner';
import { CARD_BORDER_RADIUS, color, text } from '@/shared/theme/theme';

type Props = {
  readonly kind?: 'DEFAULT' | 'LOADING' | 'ERROR';
  readonly words: string;
  /**
   * Null and undefined both leave the line out, so a caller can pass on an entry's time unchecked.
   */
  readonly time?: string | null;
  /**
   * Adds the wider space below that sets one group of entries apart from the next.
   */
  readonly isLastInGroup?: boolean;
  /** The buttons under the card. */
  readonly children?: ReactNode;
};

/** What the app itself has to say within the chat. */
export function NoticeCard({
  kind = 'DEFAULT',
  words,
  time,
  isLastInGroup = true,
  children,
}: Props) {
  // An error gets the alert role, since the badge that marks it is hidden from screen readers.
  const isError = kind === 'ERROR';
  return (
    <View style={[styles.notice, isLastInGroup && styles.closing]}>
      <View style={[styles.card, isError && styles.faultyCard]}>
        <View aria-hidden style={[styles.badge, isError && styles.faultyBadge]}>
          {kind === 'DEFAULT' && <images.zavLogo width={24} height={24} />}
          {kind === 'LOADING' && <Spinner />}
          {isError && <images.noticeIcon width={20} height={20} />}
        </View>
        <Text role={isError ? 'alert' : undefined} style={styles.words}>
          {words}
        </Text>
        {time && <Text style={text.body.tertiary.grey}>{time}</Text>}
      </View>
      {children}
    </View>
  );
}

/**
 * The badge is pulled up by half its size, 18, over the card's edge. The notice's top margin of 18
 * + 4 makes room for that half and leaves 4 clear above it.
 */
const badgeSize = 36;
const { blue, red } = color.special;

const styles = StyleSheet.create({
  notice: { gap: 8, marginTop: badgeSize / 2 + 4 },
  closing: { marginBottom: 15 },
  card: {
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 15,
    paddingBottom: 12,
    borderRadius: CARD_BORDER_RADIUS,
    borderWidth: 1,
    borderColor: blue,
  },
  faultyCard: { borderColor: red },
  badge: {
    width: badgeSize,
    height: badgeSize,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: -badgeSize / 2,
    marginBottom: 2,
    borderRadius: badgeSize / 2,
    borderWidth: 1,
    borderColor: blue,
    backgroundColor: color.light,
  },
  faultyBadge: { borderColor: red, backgroundColor: red },
  words: { ...text.body.secondary.dark, textAlign: 'center' },
});
