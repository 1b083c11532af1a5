/*
 * Draws the row of pills that filters the messages, one for each entry of filters. The choice
 * itself is held by the caller: a press only reports the filter, and the pill looks selected once
 * it comes back as chosen.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/buttons/PillButton';
import { useTextScale } from '@/platform/display/useTextScale';
import { accessibilityLabels } from '@/shared/texts/accessibilityLabels';
import { formatTestId } from '@/shared/texts/strings';
import { color, PAGE_MARGIN, text } from '@/shared/theme/theme';
import { type Filter, filters } from './messageView';

type Props = { readonly chosen: Filter; readonly onChoose: (filter: Filter) => void };

export function FilterBar({ chosen, onChoose }: Props) {
  // Left to measure pills that grow, a phone would give them a line of their own.
  const flexBasis = widthOfPills * useTextScale();

  return (
    <View
      testID={accessibilityLabels.notificationsListPage.filterArea}
      role="radiogroup"
      aria-label="Show"
      style={styles.bar}
    >
      <Text style={text.body.secondary.dark}>Show:</Text>
      <View style={[styles.pills, { flexBasis }]}>
        {filters.map(filter => (
          <PillButton
            key={filter}
            labelText={filter}
            aria-label={`${filter} BUTTON`}
            testID={formatTestId(`${filter} FilterButton`)}
            isSelected={filter === chosen}
            onPress={() => onChoose(filter)}
            hitSlop={pillSlop}
            buttonStyle={{ width: 'auto' }}
            style={styles.pill}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * At a text scale of 1 this is three pills of their minimum width and the two gaps between them: 3
 * * 70 + 2 * 8 = 226. Change it together with the number of filters, minWidth or gap. At a scale
 * of 1.5 the basis becomes 339, and the bar wraps the pills below "Show:" if both no longer fit.
 */
const widthOfPills = 226;

/** Sideways a pill would reach into its neighbour. */
const pillSlop = { top: 10, bottom: 10 };

/**
 * The maxWidth of the pills keeps a scaled basis within the bar: at a scale of 2 it would be 452,
 * wider than many phones.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    paddingVertical: 8,
    paddingHorizontal: PAGE_MARGIN,
    borderTopWidth: 1,
    borderTopColor: color.special.disabledGrey,
  },
  pills: { flexGrow: 1, maxWidth: '100%', flexDirection: 'row', gap: 8 },
  pill: { flexGrow: 1, minWidth: 70, paddingHorizontal: 10 },
});
