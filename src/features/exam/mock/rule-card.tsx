/*
 * Draws one exam rule as a radio option and hands its level to the parent, which keeps the choice.
 * The figures come as seconds and counts and are turned into minutes and points for the text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { s } from '@/features/exam/kit/caac-styles';
import type { ExamRule, LicenseLevel } from '@/services/api/caac';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';

interface RuleCardProps {
  rule: ExamRule;
  selected: boolean;
  disabled: boolean;
  onChoose: (level: LicenseLevel) => void;
}

/** A licence, and what its exam asks for. */
export function RuleCard({ rule, selected, disabled, onChoose }: RuleCardProps) {
  // The pass mark here is in points, while theoryPassCount counts questions: with 80 questions at
  // 1.25 points each, 64 right answers make 80 points.
  const { name, theoryCount, theorySeconds, theoryPassScore } = rule;
  return (
    <PressArea
      aria-checked={selected}
      disabled={disabled}
      onPress={() => onChoose(rule.level)}
      pressedOpacity={s.pressed.opacity}
      role="radio"
      style={[s.card, styles.card, selected && styles.selected]}
    >
      <View style={s.between}>
        <Text style={s.heading}>{name}</Text>
        {selected && <Text style={styles.chosen}>已选择</Text>}
      </View>
      <Text style={s.body}>
        {`${theoryCount} 题 · ${toShort(theorySeconds / 60)} 分钟 · ${theoryPassScore} 分及格`}
      </Text>
      <Text style={s.muted}>{describeEnd(rule)}</Text>
    </PressArea>
  );
}

/**
 * With a second stage the line tells its size, so 1200 seconds become 20 分钟. Without one it
 * explains the points instead: 100 / 80 gives 1.25 for a question. toShort also drops trailing
 * zeros, as in 1.50 to 1.5.
 */
function describeEnd(rule: ExamRule): string {
  const { theoryCount, theoryPassCount } = rule;
  const { comprehensiveCount, comprehensiveSeconds, comprehensivePassCount } = rule;
  return comprehensiveCount > 0
    ? `理论之后：综合问答 ${comprehensiveCount} 题 / ${toShort(comprehensiveSeconds / 60)} 分钟，答对 ${comprehensivePassCount} 题通过。`
    : `每题折算 ${toShort(100 / theoryCount)} 分，答对 ${theoryPassCount} 题通过；无综合问答。`;
}

/** With two decimals at most. */
const toShort = (amount: number) => Number(amount.toFixed(2));

/**
 * The border is there before a card is chosen, in the colour of the surface, so choosing it
 * changes a colour and moves nothing.
 */
const styles = StyleSheet.create({
  card: { gap: spacing.xxs, borderColor: firstLevelTheme.surface, borderWidth: 1 },
  chosen: { ...pageText.caption, color: firstLevelTheme.accentPressed },
  selected: { borderColor: firstLevelTheme.accent },
});
