/*
 * Builds the second row of a card from up to three pieces of content, giving the ends precedence
 * over the middle and returning null when there is nothing to place.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { card, splitRow } from '@/shared/theme/theme';
import { SelectableText } from '../text/SelectableText';
import { CardRow } from './CardRow';
import { CardSlot } from './CardSlot';

type Content = ReactNode;

/** The second row of an account card: what stands at its ends, else what stands in its middle. */
export function getSecondRow(bottomCenter: Content, bottomLeft: Content, bottomRight: Content) {
  // The left end decides alone: without it `bottomRight` is dropped, even when given, and the
  // middle gets its turn.
  if (bottomLeft) {
    return (
      <CardRow>
        {typeof bottomLeft === 'string' ? <AccountNumber>{bottomLeft}</AccountNumber> : bottomLeft}
        <CardSlot content={bottomRight} style={styles.bottomRight} />
      </CardRow>
    );
  }
  if (!bottomCenter) return null;
  return (
    <CardRow style={styles.centre}>
      <CardSlot content={bottomCenter} style={[card.text.primary, styles.centredText]} />
    </CardRow>
  );
}

/**
 * Spreading the string puts a space between its characters, so "1234" is announced as "1 2 3 4"
 * and not as one large number.
 */
const AccountNumber = ({ children }: { readonly children: string }) => (
  <SelectableText
    aria-label={`THE ACCOUNT NUMBER IS ${[...children].join(' ')}`}
    style={[card.text.tertiary, splitRow.label]}
  >
    {children}
  </SelectableText>
);

const styles = StyleSheet.create({
  bottomRight: { ...card.text.secondary, ...splitRow.value },
  centre: { flex: 1, justifyContent: 'center' },
  centredText: { textAlign: 'center' },
});
