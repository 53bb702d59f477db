/*
 * Draws a single-choice question with its options as a radio group, and adds the judgement once
 * there is a result. The card holds no state: a press goes out through onSelect, and the choice
 * comes back as selected. The choice and the result together give each option its mark, while the
 * judgement reads the result alone.
 */
import { StyleSheet, Text, View } from 'react-native';
import { s } from '@/features/exam/kit/caac-styles';
import type { AnswerResult, CaacQuestion } from '@/services/api/caac';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';
import { AnswerOption } from './answer-option';
import { getAnswerOptionState } from './get-answer-option-state';
import { Judgement } from './judgement';

interface QuestionCardProps {
  question: Pick<CaacQuestion, 'stem' | 'categoryName' | 'options'>;
  /** The choice made on this screen; without it that of the result counts. */
  selected?: string;
  /**
   * Its presence disables every option, whatever disabled says.
   */
  result?: AnswerResult;
  /**
   * Without it the options are disabled, since a press would have nowhere to go.
   */
  onSelect?: (label: string) => void;
  disabled?: boolean;
}

/** One question, and how it was answered once that has been judged. */
export function QuestionCard({
  question: { stem, categoryName, options },
  selected: chosen,
  result,
  onSelect,
  disabled = false,
}: QuestionCardProps) {
  // A judged paper passes no choice, so a wrong answer C is marked from the result. An unanswered
  // one gives '', which matches none of the labels A, B or C, so only the right option lights up.
  const selected = chosen ?? result?.selectedLabel;
  return (
    <View style={s.card}>
      <View style={s.row}>
        <Text style={styles.tag}>单选题</Text>
        <Text style={[s.muted, s.flex]}>{categoryName}</Text>
      </View>
      <Text role="heading" style={styles.stem}>
        {stem}
      </Text>
      <View aria-label={stem} role="radiogroup" style={styles.options}>
        {options.map((option) => (
          <AnswerOption
            {...option}
            disabled={disabled || !onSelect || Boolean(result)}
            key={option.label}
            onSelect={onSelect}
            selected={option.label === selected}
            state={getAnswerOptionState(option.label, selected, result)}
          />
        ))}
      </View>
      {result && <Judgement result={result} />}
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    ...pageText.footnote,
    paddingHorizontal: spacing.xs,
    borderRadius: radii.xs,
    backgroundColor: firstLevelTheme.accentSoft,
    color: firstLevelTheme.accentPressed,
  },
  stem: { color: firstLevelTheme.text, fontSize: 19, fontWeight: '700', lineHeight: 30 },
  options: { gap: spacing.sm },
});
