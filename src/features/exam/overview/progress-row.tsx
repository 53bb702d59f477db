/*
 * Draws one progress item as a card that can be pressed, with its count, its coverage as text and
 * bar, and its rate of right answers. The strings are built once and serve both the visible texts
 * and the spoken label, so the two can't drift apart.
 */
import { StyleSheet, Text, View } from 'react-native';
import { BANK_NAMES } from '@/features/exam/bank-names';
import { s } from '@/features/exam/kit/caac-styles';
import { ProgressBar } from '@/features/exam/kit/progress-bar';
import type { ProgressItem } from '@/services/api/caac';
import { RowArrow } from '@/ui/form/row-arrow';
import { joinSpoken } from '@/ui/formats';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme, spacing } from '@/ui/theme';

interface ProgressRowProps {
  progress: ProgressItem;
  onPress: () => void;
}

/** How far somebody has come in a bank or a topic, and the way there. */
export function ProgressRow({ progress, onPress }: ProgressRowProps) {
  const { bank, categoryName, answered, total, coverage, accuracy } = progress;
  // An item without a category name, such as a whole bank, is called after its bank.
  const name = categoryName ?? BANK_NAMES[bank];
  const count = `已练 ${answered} / ${total} 题`;
  const percent = `${coverage}%`;
  // Without an answer there is no rate, so the dash replaces `accuracy` whatever number that
  // holds.
  const success = `已练题最近作答正确率 ${answered > 0 ? `${accuracy}%` : '—'}`;
  return (
    <PressArea
      aria-label={joinSpoken(name, count, percent, success)}
      onPress={onPress}
      pressedOpacity={s.pressed.opacity}
      style={[s.card, styles.row]}
    >
      <View style={s.between}>
        <Text style={[s.heading, s.flex]}>{name}</Text>
        <RowArrow color={firstLevelTheme.text} />
      </View>
      <View style={s.between}>
        <Text style={s.muted}>{count}</Text>
        <Text style={s.muted}>{percent}</Text>
      </View>
      <ProgressBar label={name} value={coverage} />
      <Text style={s.muted}>{success}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({ row: { gap: spacing.xs } });
