/*
 * Lists merchants as radio rows below the search field and reports the pressed one to the caller.
 * It neither filters nor remembers a choice: the caller passes the rows already filtered and says
 * which one is selected. While fetching, a spinner takes the place of the whole list, so the text
 * for an empty result is not shown before the merchants have arrived.
 */
import { FlatList, StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Spinner } from '@/components/Spinner';
import { toStartCase } from '@/shared/texts/strings';
import { palette } from '@/shared/theme/palette';
import { CARD_BORDER_RADIUS, color, text } from '@/shared/theme/theme';
import type { Merchant } from '@/shared/types/payments';

type Props = {
  readonly merchants: readonly Merchant[];
  readonly isFetching: boolean;
  /**
   * Compared with the rows by identity, so it must be the very object from `merchants`; a copy
   * with the same id would not be marked.
   */
  readonly selected: Merchant | undefined;
  readonly onSelect: (merchant: Merchant) => void;
};

export function MerchantList({ merchants, isFetching, selected, onSelect }: Props) {
  if (isFetching) return <Spinner size="large" style={styles.spinner} />;
  return (
    <FlatList
      data={merchants}
      keyExtractor={merchant => merchant.merchantId}
      renderItem={({ item, index }) => (
        <Touchable
          role="radio"
          aria-checked={item === selected}
          onPress={() => onSelect(item)}
          style={[styles.row, index > 0 && styles.ruled, item === selected && styles.selected]}
        >
          <Text style={text.body.secondary.dark}>{toStartCase(item.merchantName)}</Text>
        </Touchable>
      )}
      ListEmptyComponent={
        <Text style={[styles.row, text.body.secondary.grey]}>
          Nothing found, clear your search to browse the list.
        </Text>
      }
      // Each key of the search replaces all rows that are drawn, so few are held in reserve.
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      style={styles.list}
    />
  );
}

/**
 * `ruled` draws a line on top of every row but the first, so three rows have two lines between
 * them and none at the outer edges.
 */
const styles = StyleSheet.create({
  spinner: { flex: 1 },
  list: { flex: 1, borderRadius: CARD_BORDER_RADIUS, backgroundColor: color.light },
  row: { padding: 15 },
  ruled: { borderTopWidth: 1, borderColor: palette.grey.e0e0e0 },
  selected: { backgroundColor: palette.yellow.fffbe8 },
});
