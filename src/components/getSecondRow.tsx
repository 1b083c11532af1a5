import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { card } from '../shared/theme';

type Content = ReactNode;

/** The second row of an account card: what stands at its ends, else what stands in its middle. */
export function getSecondRow(bottomCenter: Content, bottomLeft: Content, bottomRight: Content) {
  if (bottomLeft) {
    return (
      <View style={styles.row}>
        {typeof bottomLeft === 'string' ? (
          <Text
            selectable
            aria-label={`THE ACCOUNT NUMBER IS ${[...bottomLeft].join(' ')}`}
            style={card.text.tertiary}
          >
            {bottomLeft}
          </Text>
        ) : (
          bottomLeft
        )}
        {selectable(bottomRight, card.text.secondary)}
      </View>
    );
  }
  if (!bottomCenter) return null;
  return (
    <View style={[styles.row, styles.centre]}>
      {selectable(bottomCenter, [card.text.primary, styles.centredText])}
    </View>
  );
}

const selectable = (content: Content, style: React.ComponentProps<typeof Text>['style']) =>
  content && typeof content === 'string' ? (
    <Text selectable style={style}>
      {content}
    </Text>
  ) : (
    content
  );

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    marginBottom: 10,
  },
  centre: { flex: 1, justifyContent: 'center' },
  centredText: { textAlign: 'center' },
});
