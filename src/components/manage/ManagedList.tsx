import type { ReactElement } from 'react';
import { FlatList, type FlatListProps, StyleSheet } from 'react-native';
import { PAGE_MARGIN } from '@/shared/theme/theme';
import { DualButtons } from '../buttons/DualButtons';

/** What makes a card one of several to choose from. */
export type CardChoice = { readonly isSelected: boolean; readonly onPress: () => void };

type Props<Entry> = Pick<FlatListProps<Entry>, 'refreshControl'> & {
  readonly entries: readonly Entry[];
  readonly keyOf: (entry: Entry) => string;
  readonly renderCard: (entry: Entry, choice: CardChoice) => ReactElement;
  /** Stands over the cards. */
  readonly header?: ReactElement | null;
  /** Stands in place of the cards while there are none. */
  readonly empty: ReactElement | null;
  readonly isSelected: (entry: Entry) => boolean;
  readonly onSelect: (entry: Entry) => void;
  readonly onEdit: (entry: Entry) => unknown;
  readonly onDelete: (entry: Entry) => unknown;
};

/** Cards of which the customer chooses one, above the buttons that edit or delete it. */
export function ManagedList<Entry>({ isSelected, onSelect, renderCard, ...list }: Props<Entry>) {
  // What has left the list can't be edited or deleted.
  const selected = list.entries.find(isSelected);
  const withSelected = (act: (entry: Entry) => unknown) => ({
    isDisabled: !selected,
    onPress: () => selected && act(selected),
  });

  return (
    <>
      <FlatList
        data={list.entries}
        keyExtractor={list.keyOf}
        renderItem={({ item }) =>
          renderCard(item, { isSelected: item === selected, onPress: () => onSelect(item) })
        }
        ListHeaderComponent={list.header}
        ListEmptyComponent={list.empty}
        refreshControl={list.refreshControl}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      />
      <DualButtons
        leftButton={{ text: 'EDIT', ...withSelected(list.onEdit) }}
        rightButton={{ text: 'DELETE', variant: 'destructive', ...withSelected(list.onDelete) }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  cards: {
    flexGrow: 1,
    padding: PAGE_MARGIN,
  },
});
