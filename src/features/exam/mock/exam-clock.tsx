import { StyleSheet, Text } from 'react-native';
import { s } from '@/features/exam/kit/caac-styles';
import { useSecondsUntil } from '@/hooks/use-seconds-until';
import { formatSeconds } from '@/ui/formats';
import { firstLevelTheme } from '@/ui/theme';

/** Draws itself anew each second, so that the page around it doesn't have to. */
export function ExamClock({ endsAt }: { endsAt: number }) {
  const seconds = useSecondsUntil(endsAt);
  return (
    <Text role="timer" style={[s.body, styles.clock, seconds < 60 && styles.ending]}>
      {`剩余 ${formatSeconds(seconds)}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  clock: { fontVariant: ['tabular-nums'], fontWeight: '600' },
  ending: { color: firstLevelTheme.danger },
});
