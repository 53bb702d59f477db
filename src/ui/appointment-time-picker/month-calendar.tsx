/*
 * Shows one month as rows of weeks under a line of weekday names, with arrows that step from month
 * to month. Its only state is the month in view. The marked period, today and the press handler
 * pass through it to the days, so choosing a day is up to the parent.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/ui/icon-button';
import { o } from '@/ui/order-tokens';
import { pageText } from '@/ui/text-styles';
import { layout } from '@/ui/theme';
import { CalendarDay } from './calendar-day';
import { addMonths, getMonthOf, getWeeks, nameMonth } from './calendar-days';

interface MonthCalendarProps {
  /** The ends of the marked period, the same for a single day; empty without one. */
  start: string;
  end: string;
  /** Days before it can't be chosen. */
  earliestDay: string;
  today: string;
  onPressDay: (day: string) => void;
}

/**
 * Monday leads, and the weeks from `getWeeks` have to begin with the same day, since heading and
 * days share nothing but their column widths.
 */
const WEEKDAYS = ['一', '二', '三', '四', '五', '六', '日'];

export function MonthCalendar({ earliestDay, ...dayProps }: MonthCalendarProps) {
  // Read on the first render only: a later change of `earliestDay` moves the limit for days and
  // the back arrow, but not the month in view.
  const [month, setMonth] = useState(getMonthOf(earliestDay));
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.arrow}>
          {month > getMonthOf(earliestDay) && (
            <IconButton
              color={o.control}
              icon={ChevronLeft}
              label="上个月"
              onPress={() => setMonth(addMonths(month, -1))}
            />
          )}
        </View>
        <Text aria-live="polite" style={styles.month}>
          {nameMonth(month)}
        </Text>
        <IconButton
          color={o.control}
          icon={ChevronRight}
          label="下个月"
          onPress={() => setMonth(addMonths(month, 1))}
        />
      </View>
      <View aria-hidden style={styles.row}>
        {WEEKDAYS.map((weekday) => (
          <Text key={weekday} style={styles.weekday}>
            {weekday}
          </Text>
        ))}
      </View>
      {getWeeks(month).map((week, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: weeks never change their places
        <View key={row} style={[styles.row, styles.week]}>
          {week.map((day, column) =>
            day ? (
              <CalendarDay {...dayProps} day={day} disabled={day < earliestDay} key={day} />
            ) : (
              // biome-ignore lint/suspicious/noArrayIndexKey: neither do gaps
              <View key={column} style={styles.gap} />
            ),
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The arrow's box keeps its size when the arrow is absent in the earliest month, so the month's
 * name doesn't shift. Weekdays and gaps take equal shares of a row, which keeps the columns
 * aligned.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: layout.minTouchTarget, height: layout.minTouchTarget },
  month: { ...pageText.title, flex: 1, textAlign: 'center' },
  weekday: {
    ...pageText.caption,
    flex: 1,
    paddingVertical: 6,
    color: o.textTertiary,
    textAlign: 'center',
  },
  week: { height: 44 },
  gap: { flex: 1 },
});
