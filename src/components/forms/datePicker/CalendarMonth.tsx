/*
 * Shows a month as a grid of days and reports the one pressed. The month on show is the state that
 * arrows and swipes change, both through `turn`; bounds and marks are worked out from the range at
 * each render. Choosing a day changes nothing here: the owner gets it through `onChoose` and may
 * pass a new range.
 */
import { useState } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { images } from '@/assets/images/images';
import { liveRegion } from '@/platform/display/liveRegion';
import { bankNow } from '@/shared/dates/bankTime';
import { date, toBankDay } from '@/shared/dates/dates';
import { HITSLOP, iconSize, text } from '@/shared/theme/theme';
import { Pressable } from '../../buttons/Pressable';
import { ShapeLabel } from '../../text/ShapeLabel';
import { CalendarDay, cellWidth } from './CalendarDay';
import { boundsOf, type CalendarRange, daysOf, marksOf, monthOf } from './calendarDays';

type Props = {
  readonly range: CalendarRange;
  /**
   * Read only on mounting; a later change doesn't turn the page. Without it the calendar opens at
   * today.
   */
  readonly openAt: string | undefined;
  readonly onChoose: (day: string) => void;
};

/**
 * Sunday comes first, which must agree with the indent that `CalendarDay` gives the first of the
 * month.
 */
const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

/** One month of days to choose from, with the way to the others. */
export function CalendarMonth({ range, openAt, onChoose }: Props) {
  // Kept from the first render, so that bounds and marks don't shift if midnight passes while the
  // calendar is open.
  const [today] = useState(() => toBankDay(bankNow()));
  const [month, setMonth] = useState(monthOf(openAt ?? today));
  // Days are compared as text, which follows the calendar because the year comes first and the
  // digits are fixed in number. Both bounds can be chosen themselves.
  const { minDate = '', maxDate } = boundsOf(range, today);
  const marks = marksOf(range, today);
  // With a last day of 2024-05-20, the month 2024-05 is the last. A calendar opened beyond it
  // counts as last too.
  const isLastMonth = month >= monthOf(maxDate);

  function turn(months: 1 | -1) {
    // The forward arrow is disabled then, but a swipe comes here as well. Going back has no such
    // stop; days that are too early are just disabled.
    if (months === 1 && isLastMonth) return;
    // Counts from the first of the month, which every month has: 2024-12 becomes 2024-12-01 and
    // then 2025-01. If the format yields nothing, the month stays.
    setMonth(date(`${month}-01`).add({ months }).format('yyyy-MM') ?? month);
  }

  const { panHandlers } = PanResponder.create({
    // Claims a clearly sideways movement only, so that taps still reach the days: 30 across and 10
    // down is a swipe, 30 across and 40 down isn't.
    onMoveShouldSetPanResponder: (_, { dx, dy }) =>
      Math.abs(dx) > 20 && Math.abs(dx) > Math.abs(dy),
    // A swipe to the left, with a negative `dx`, leads to the next month.
    onPanResponderRelease: (_, { dx }) => turn(dx < 0 ? 1 : -1),
  });

  return (
    <View {...panHandlers} style={styles.calendar}>
      <View style={styles.head}>
        <Arrow label="Previous month" onPress={() => turn(-1)} />
        <ShapeLabel {...liveRegion} style={styles.title}>
          {date(`${month}-01`).format('MMMM yyyy')}
        </ShapeLabel>
        <Arrow label="Next month" isForward isDisabled={isLastMonth} onPress={() => turn(1)} />
      </View>
      <View style={styles.grid}>
        {weekdays.map(weekday => (
          <ShapeLabel key={weekday} aria-hidden style={styles.weekday}>
            {weekday}
          </ShapeLabel>
        ))}
        {daysOf(month).map(day => (
          <CalendarDay
            key={day}
            day={day}
            mark={marks[day]}
            isDisabled={day < minDate || day > maxDate}
            onPress={() => onChoose(day)}
          />
        ))}
      </View>
    </View>
  );
}

type ArrowProps = {
  readonly label: string;
  readonly isForward?: boolean;
  readonly isDisabled?: boolean;
  readonly onPress: () => void;
};

/**
 * Both directions share one chevron that points forward; the backward one is turned by 180
 * degrees.
 */
function Arrow({ label, isForward = false, isDisabled = false, onPress }: ArrowProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={isDisabled}
      hitSlop={HITSLOP}
      onPress={onPress}
      style={[!isForward && styles.backward, isDisabled && styles.disabled]}
    >
      <images.chevronRightDark width={iconSize.small} height={iconSize.small} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  calendar: { alignSelf: 'stretch', padding: 20 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 15,
    paddingHorizontal: 10,
  },
  title: { ...text.body.primary.dark, ...text.decoration.bold },
  backward: { transform: [{ rotate: '180deg' }] },
  disabled: { opacity: 0.3 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  weekday: { ...text.body.tertiary.dark, width: cellWidth, marginBottom: 5, textAlign: 'center' },
});
