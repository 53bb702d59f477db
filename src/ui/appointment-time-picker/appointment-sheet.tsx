/*
 * Draws the sheet in which a day or a range is picked, and keeps no state of its own. The choice
 * comes in through the props; tabs and calendar answer a press with a whole new choice, which the
 * owner has to pass back in. Hint, result line and button all follow from that choice. Confirming
 * passes no value, as the owner holds the same choice.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppHeight } from '@/platform/app-frame';
import { SheetPanel } from '@/ui/dialog/sheet-panel';
import { Icon } from '@/ui/icon';
import { PillButton } from '@/ui/pill-button';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { toDay } from './calendar-days';
import { chooseDay, type DayChoice, getHint, toAppointmentResult } from './day-choice';
import { ModeTabs } from './mode-tabs';
import { MonthCalendar } from './month-calendar';

interface AppointmentSheetProps {
  title: string;
  choice: DayChoice;
  /**
   * The earliest day as year-month-day; one that has passed gives way to today.
   */
  minDate: string;
  /**
   * Gets a complete replacement, not a change. A press on a tab sends one with both ends empty.
   */
  onChange: (choice: DayChoice) => void;
  onConfirm: () => void;
  onClose: () => void;
}

export function AppointmentSheet(props: AppointmentSheetProps) {
  const { title, choice, minDate, onChange, onConfirm, onClose } = props;
  const { top, bottom } = useSafeAreaInsets();
  const maxHeight = useAppHeight() - top - spacing.md;
  // The end is what gets filled last: a single day sets both ends at once, a range only with its
  // second press. After one press on the 10th a range has a start but no end, and the button stays
  // blocked.
  const complete = choice.end !== '';
  // Worked out at each drawing and compared as text, whose order is that of time. A `minDate` of
  // 2027-03-03 gives way on 2027-03-09, while one that is already tomorrow stays.
  const today = toDay(new Date());
  // The screen below may have stood open since yesterday.
  const outdated = minDate < today;

  return (
    <SheetPanel
      onClose={onClose}
      style={{ maxHeight, paddingBottom: bottom + spacing.md }}
      title={title}
    >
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
      <PillButton
        blockedOpacity={0.5}
        disabled={!complete}
        onPress={onConfirm}
        style={styles.confirm}
        title="确定"
      />
    </SheetPanel>
  );
}

const styles = StyleSheet.create({
  area: { maxHeight: 420, flexShrink: 1, paddingHorizontal: spacing.sm },
  // Both lines keep their room when they are empty, so that no press moves the days.
  hint: { ...pageText.secondary, minHeight: 32, paddingTop: spacing.sm, textAlign: 'center' },
  selection: {
    minHeight: 36,
    flexDirection: 'row',
    gap: 6,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selectionText: { ...pageText.body, fontWeight: '600' },
  confirm: { marginHorizontal: spacing.md },
});
