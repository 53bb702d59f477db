/*
 * The panel in which a user picks the day or days of an appointment. It keeps no choice of its
 * own: tabs and calendar turn a press into a whole new DayChoice, give it to onChange, and the
 * parent passes it back as choice. Hint, marked days, summary and the confirm button all follow
 * from that one value. onConfirm carries no data, so the parent confirms the choice it holds.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import X from 'lucide-react-native/icons/x';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppHeight } from '@/platform/app-frame';
import { Button } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { IconButton } from '@/ui/icon-button';
import { o } from '@/ui/order-tokens';
import { firstLevelTheme, layout, radii, spacing, typography } from '@/ui/theme';
import { useCloseWithPage } from '@/ui/use-close-with-page';
import { toDay } from './calendar-days';
import { chooseDay, type DayChoice, getHint, toAppointmentResult } from './day-choice';
import { ModeTabs } from './mode-tabs';
import { MonthCalendar } from './month-calendar';

interface AppointmentSheetProps {
  title: string;
  choice: DayChoice;
  /**
   * Compared as text with today, so it must have the same sortable form that toDay gives.
   */
  minDate: string;
  onChange: (choice: DayChoice) => void;
  onConfirm: () => void;
  onClose: () => void;
}

export function AppointmentSheet(props: AppointmentSheetProps) {
  const { title, choice, minDate, onChange, onConfirm, onClose } = props;
  const { top, bottom } = useSafeAreaInsets();
  // Leaves the top inset and a small gap free above the panel. The bottom inset is not taken off
  // here, because it lies inside the panel as padding.
  const maxHeight = useAppHeight() - top - spacing.md;
  // The end alone decides, so a finished choice needs it filled in whatever the mode. Switching
  // the mode empties start and end, which disables the button again.
  const complete = choice.end !== '';
  // Read at each render, so a panel left open past midnight moves on with its next render.
  const today = toDay(new Date());
  // The screen below may have stood open since yesterday.
  const outdated = minDate < today;
  useCloseWithPage(onClose);

  // Only the hint and the calendar scroll. Their area may shrink on a low screen, while the
  // header, tabs, summary and button stay in reach.
  return (
    <View style={[styles.panel, { maxHeight, paddingBottom: bottom + spacing.md }]}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <IconButton color={o.textSecondary} icon={X} label="关闭" onPress={onClose} size={22} />
      </View>
      <ModeTabs mode={choice.mode} onChange={(mode) => onChange({ mode, start: '', end: '' })} />
      <ScrollView style={styles.area}>
        <Text aria-live="polite" style={styles.hint}>
          {getHint(choice)}
        </Text>
        <MonthCalendar
          earliestDay={outdated ? today : minDate}
          end={choice.end}
          onPressDay={(day) => onChange(chooseDay(choice, day))}
          start={choice.start}
          today={today}
        />
      </ScrollView>
      <View style={styles.selection}>
        {complete && (
          <>
            <Icon color={firstLevelTheme.success} icon={CircleCheck} size={18} />
            <Text style={styles.selectionText}>{toAppointmentResult(choice).display}</Text>
          </>
        )}
      </View>
      <Button
        color={o.control}
        disabled={!complete}
        onPress={onConfirm}
        style={styles.confirm}
        title="确定"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    borderTopLeftRadius: radii.xl,
    borderTopRightRadius: radii.xl,
    backgroundColor: o.cardBg,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spacing.md,
    paddingRight: spacing.xxs,
    paddingTop: spacing.xs,
  },
  title: { flex: 1, color: o.text, fontSize: typography.section, fontWeight: '700' },
  area: { maxHeight: 420, flexShrink: 1, paddingHorizontal: spacing.sm },
  // Both lines keep their room when they are empty, so that no press moves the days.
  hint: {
    minHeight: 32,
    paddingTop: spacing.sm,
    color: o.textSecondary,
    fontSize: typography.secondary,
    textAlign: 'center',
  },
  selection: {
    minHeight: 36,
    flexDirection: 'row',
    gap: 6,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selectionText: { color: o.text, fontSize: typography.body, fontWeight: '600' },
  confirm: {
    minHeight: layout.minTouchTarget,
    marginHorizontal: spacing.md,
    borderRadius: radii.pill,
  },
});
