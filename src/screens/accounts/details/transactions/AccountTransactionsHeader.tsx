/*
 * Shows a title with the currency and a row of filter pills, and remembers which pill is selected.
 * It filters nothing itself: a press passes the criterion to the parent through updateListFilter.
 * The selection is local and starts anew on each mount, so the parent's filter has to start from
 * the same criterion.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/buttons/PillButton';
import { text } from '@/shared/theme/theme';
import type { FilterCriterion } from './TransactionListItem';

type Props = {
  readonly accountCurrency: string;
  readonly updateListFilter: (criterion: FilterCriterion) => void;
};

/**
 * The label is also the React key of its pill, so labels must be unique; the criterion is what the
 * parent receives.
 */
const filters: readonly (readonly [label: string, criterion: FilterCriterion])[] = [
  ['All', ''],
  ['Incoming', 'C'],
  ['Outgoing', 'D'],
];

export function AccountTransactionsHeader({ accountCurrency, updateListFilter }: Props) {
  const [selected, select] = useState<FilterCriterion>('');
  return (
    <View style={styles.header}>
      <Text role="heading" style={styles.title}>{`TRANSACTIONS (${accountCurrency})`}</Text>
      <View style={styles.filters}>
        {filters.map(([label, filter]) => (
          <PillButton
            key={label}
            labelText={label}
            isSelected={filter === selected}
            onPress={() => {
              // This moves the highlight and the next call informs the parent. With one of them
              // missing, the pill and the list would disagree.
              select(filter);
              updateListFilter(filter);
            }}
            buttonStyle={{ width: '32%' }}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 8 },
  title: { ...text.body.primary.dark, ...text.decoration.bold },
  filters: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 4,
    justifyContent: 'space-between',
  },
});
