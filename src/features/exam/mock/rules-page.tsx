/*
 * Lets the person pick a licence level, start an exam or open the papers not passed. It keeps no
 * choice of its own: level, busy state and error come from the parent, and presses go back through
 * callbacks. The rules arrive as a whole resource, so loading and retry are handled here too.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { caacRoute } from '@/features/exam/caac-route';
import { CaacButton } from '@/features/exam/kit/caac-button';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { s } from '@/features/exam/kit/caac-styles';
import { ErrorText } from '@/features/exam/kit/error-text';
import { RemoteState } from '@/features/exam/kit/remote-state';
import type { useCaacResource } from '@/features/exam/use-caac-resource';
import type { ExamRule, LicenseLevel } from '@/services/api/caac';
import { spacing } from '@/ui/theme';
import { RuleCard } from './rule-card';

interface RulesPageProps {
  /**
   * Taken from the hook's own return type, since the whole resource is spread into RemoteState and
   * has to keep fitting it.
   */
  rules: ReturnType<typeof useCaacResource<{ rules: ExamRule[] }>>;
  /**
   * Compared with the level of each rule; if none matches, no card shows as selected, yet the
   * start button still works.
   */
  level: LicenseLevel;
  onChoose: (level: LicenseLevel) => void;
  /** An exam is being put together. */
  isBusy: boolean;
  /** Why none has begun. */
  error: string;
  /**
   * Carries no level: the parent adds the one it holds at the time of the press.
   */
  onStart: () => void;
  onBack: () => void;
}

/** Where a mock exam begins. */
export function RulesPage({
  rules,
  level,
  onChoose,
  isBusy,
  error,
  onStart,
  onBack,
}: RulesPageProps) {
  const openOnce = useOpenOnce();
  // Two errors can show: RemoteState stands for the loading of the rules, the text above the
  // button for a start that failed. While an exam is being put together the cards are locked, so
  // the level on screen stays the one that was asked for.
  return (
    <CaacScreen onBack={onBack} title="模拟考试">
      <Text role="heading" style={s.heading}>
        选择执照等级
      </Text>
      <RemoteState {...rules} retry={rules.refresh} />
      {rules.data && (
        <View aria-label="选择执照等级" role="radiogroup" style={styles.list}>
          {rules.data.rules.map((rule) => (
            <RuleCard
              disabled={isBusy}
              key={rule.level}
              onChoose={onChoose}
              rule={rule}
              selected={rule.level === level}
            />
          ))}
        </View>
      )}
      <Text style={s.muted}>
        选择即判题，答对自动下一题，答错停留显示正确选项；每题以首次选择计分。离开考试页面即放弃，本场不记录；切到后台继续计时。完成全部科目后，未通过才保存整卷和错题，未答题按错误计分。
      </Text>
      <ErrorText error={error} />
      <CaacButton
        disabled={isBusy || !rules.data}
        label={isBusy ? '正在随机组卷…' : '开始考试'}
        onPress={onStart}
      />
      <CaacButton
        disabled={isBusy}
        label="查看未通过试卷"
        onPress={() => openOnce(caacRoute('exam-history'))}
        secondary
      />
    </CaacScreen>
  );
}

const styles = StyleSheet.create({ list: { gap: spacing.md } });
