/*
 * Draws a day's number in a circle, with a dot if the day is marked, as a button that reads out
 * the full date. The cells flow in a wrapping row, so the first of the month is indented to stand
 * under its weekday and the others follow from it.
 */
import { StyleSheet, View } from 'react-native';
import { date, dateTimeFormats } from '@/shared/dates/dates';
import { palette } from '@/shared/theme/palette';
import { color, text } from '@/shared/theme/theme';
import { Touchable } from '../../buttons/Touchable';
import { ShapeLabel } from '../../text/ShapeLabel';
import type { Mark } from './calendarDays';

type Props = {
  readonly day: string;
  readonly mark: Mark | undefined;
  /**
   * Blocks the press and greys the number, even on a selected day, as that style comes last.
   */
  readonly isDisabled: boolean;
  readonly onPress: () => void;
};

/** One day in the grid of a month. */
export function CalendarDay({ day, mark, isDisabled, onPress }: Props) {
  const value = date(day);
  // Any mark brings a dot, selected or not; without a mark there is neither dot nor filled circle.
  const { selected = false, selectedColor, dotColor = color.light } = mark ?? {};
  return (
    <Touchable
      role="button"
      aria-label={`${value.format(dateTimeFormats.date.extended)}${selected ? ', selected' : ''}`}
      disabled={isDisabled}
      onPress={onPress}
      style={[
        styles.cell,
        // The first week begins at its own weekday.
        value.day === 1 && { marginLeft: `${(value.weekday % 7) * cellShare}%` },
      ]}
    >
      <View style={[styles.circle, selected && { backgroundColor: selectedColor }]}>
        <ShapeLabel
          style={[styles.number, selected && styles.selectedNumber, isDisabled && styles.disabled]}
        >
          {value.day}
        </ShapeLabel>
        {mark && <View style={[styles.dot, { backgroundColor: dotColor }]} />}
      </View>
    </Touchable>
  );
}

/**
 * Seven cells take 99.96 %, just within a row; 14.29 would make 100.03 % and push the seventh
 * down. The first day's indent uses it too: weekday 3 gives 42.84 %, and weekday 7, Sunday, gives
 * 0.
 */
const cellShare = 14.28;

/** A seventh of the grid. */
export const cellWidth = `${cellShare}%` as const;

const styles = StyleSheet.create({
  cell: { width: cellWidth, alignItems: 'center', paddingVertical: 4 },
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
  },
  number: text.body.primary.dark,
  selectedNumber: { color: color.light },
  disabled: { color: palette.grey['9b9b9b'] },
  dot: { position: 'absolute', bottom: 3, width: 4, height: 4, borderRadius: 2 },
});
