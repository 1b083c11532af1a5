import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Calendar } from 'react-native-calendars';
import { images } from '../../assets/images/images';
import { date, dateTimeFormats } from '../../shared/dates';
import { palette } from '../../shared/palette';
import { color, iconSize } from '../../shared/theme';
import { boundsOf, type CalendarRange, marksOf } from './calendarDays';

type Props = {
  readonly range: CalendarRange;
  readonly openAt: string | undefined;
  readonly onChoose: (day: string) => void;
};

/** One month of days to choose from, with the way to the others. */
export function CalendarMonth({ range, openAt, onChoose }: Props) {
  const [today] = useState(() => date().format(dateTimeFormats.date.default) ?? '');
  const [shownMonth, setShownMonth] = useState(monthOf(openAt ?? today));
  const { minDate, maxDate } = boundsOf(range, today);
  const isLastMonth = shownMonth >= monthOf(maxDate);

  return (
    <View style={styles.calendar}>
      <Calendar
        current={openAt}
        minDate={minDate}
        maxDate={maxDate}
        markedDates={marksOf(range, today)}
        onDayPress={day => onChoose(day.dateString)}
        onMonthChange={month => setShownMonth(monthOf(month.dateString))}
        disableArrowRight={isLastMonth}
        enableSwipeMonths={!isLastMonth}
        renderArrow={direction => <Arrow direction={direction} isDisabled={isLastMonth} />}
        theme={theme}
      />
    </View>
  );
}

type ArrowProps = { readonly direction: 'left' | 'right'; readonly isDisabled: boolean };

function Arrow({ direction, isDisabled }: ArrowProps) {
  return (
    <images.chevronRightDark
      width={iconSize.small}
      height={iconSize.small}
      style={[
        direction === 'left' && styles.left,
        direction === 'right' && isDisabled && styles.disabled,
      ]}
    />
  );
}

/** "2024-03" */
const monthOf = (day: string) => day.slice(0, 7);

const theme = {
  textSectionTitleColor: color.dark,
  monthTextColor: color.dark,
  textMonthFontWeight: 'bold',
  textDayFontWeight: 'normal',
  dayTextColor: color.dark,
  todayTextColor: color.special.darkBlue,
  textDisabledColor: palette.grey.bdbdbd,
} as const;

const styles = StyleSheet.create({
  calendar: { alignSelf: 'stretch', margin: 20, overflow: 'hidden', borderRadius: 10 },
  left: { transform: [{ rotate: '180deg' }] },
  disabled: { opacity: 0.3 },
});
