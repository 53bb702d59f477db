/*
 * Draws one day of the calendar as a press area and shows how it stands to the chosen period. One
 * mark, found by comparing day texts, decides on the spoken label, the band and the filled disc.
 * The band comes before the disc in the tree, so the disc covers it where a period begins or ends.
 */
import { StyleSheet, Text, View } from 'react-native';
import { joinSpoken } from '@/ui/formats';
import { o } from '@/ui/order-tokens';
import { PressArea } from '@/ui/press-area';
import { typography } from '@/ui/theme';
import { nameDay } from './calendar-days';

interface CalendarDayProps {
  day: string;
  today: string;
  /** The ends of the marked period, the same for a single day; empty without one. */
  start: string;
  end: string;
  /**
   * Stops presses and pales the number; a mark still shows.
   */
  disabled: boolean;
  onPressDay: (day: string) => void;
}

const MARK_LABELS = {
  single: '已选择',
  start: '开始日期',
  end: '结束日期',
  inside: '所选时间段内',
} as const;

export function CalendarDay({ day, today, start, end, disabled, onPressDay }: CalendarDayProps) {
  const mark = findMark(day, start, end);
  // Both ends and a single day get a filled disc, while the days between them have just the band.
  const filled = mark && mark !== 'inside';
  const isToday = day === today;
  return (
    <PressArea
      aria-label={joinSpoken(nameDay(day), isToday && '今天', mark && MARK_LABELS[mark])}
      disabled={disabled}
      onPress={() => onPressDay(day)}
      style={styles.cell}
    >
      {mark && mark !== 'single' && <View style={[styles.band, bandStyles[mark]]} />}
      <View style={[styles.disc, filled && styles.filled]}>
        <Text
          style={[
            styles.number,
            isToday && styles.today,
            filled && styles.onFilled,
            disabled && styles.disabled,
          ]}
        >
          {Number(day.slice(-2))}
        </Text>
        {isToday && <View style={[styles.dot, filled && styles.dotOnFilled]} />}
      </View>
    </PressArea>
  );
}

/**
 * For 2027-03-05 to 2027-03-10 the 5th is the start, the 10th the end, the 7th lies inside and the
 * 11th has no mark.
 */
function findMark(day: string, start: string, end: string): keyof typeof MARK_LABELS | undefined {
  // An empty `end` sorts before any day, so a start without an end counts as single, as does a
  // range that ends on its first day. This has to be asked first, or that day would be marked as
  // an end.
  if (day === start) return end > start ? 'start' : 'single';
  if (day === end) return 'end';
  return start < day && day < end ? 'inside' : undefined;
}

/**
 * The band's top comes to (44 - 38) / 2 = 3. The cell takes its height from its row, so the band
 * is centred behind the disc only in a row 44 high.
 */
const DISC_SIZE = 38;

const styles = StyleSheet.create({
  cell: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  band: {
    position: 'absolute',
    top: (44 - DISC_SIZE) / 2,
    height: DISC_SIZE,
    backgroundColor: o.surfaceMuted,
  },
  disc: {
    width: DISC_SIZE,
    height: DISC_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC_SIZE / 2,
  },
  filled: { backgroundColor: o.control },
  number: { color: o.text, fontSize: typography.title },
  today: { color: o.control, fontWeight: '700' },
  onFilled: { color: o.controlText, fontWeight: '600' },
  disabled: { opacity: 0.3 },
  dot: {
    position: 'absolute',
    bottom: 4,
    width: 4,
    height: 4,
    borderRadius: 2,
    backgroundColor: o.control,
  },
  dotOnFilled: { backgroundColor: o.controlText },
});

/** The bar that joins the days of a period; it begins and ends below the middle of the end days. */
const bandStyles = StyleSheet.create({
  start: { left: '50%', right: 0 },
  inside: { left: 0, right: 0 },
  end: { left: 0, right: '50%' },
});
