/*
 * Draws one option as a radio button whose colours, mark and spoken label follow its state.
 * `selected` and `state` are independent: an option can be marked as correct without having been
 * picked. The verdict itself is worked out elsewhere and only shown here.
 */
import { StyleSheet, Text } from 'react-native';
import { CaacIcon } from '@/features/exam/caac-icon';
import { s } from '@/features/exam/kit/caac-styles';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';
import type { OptionState } from './get-answer-option-state';

interface AnswerOptionProps {
  label: string;
  text: string;
  selected: boolean;
  state: OptionState;
  disabled: boolean;
  /**
   * Without it a press does nothing.
   */
  onSelect?: (label: string) => void;
}

/**
 * Each begins with a comma because it is joined directly to the option's text.
 */
const SPOKEN = { idle: '', correct: '，正确答案', wrong: '，回答错误' };

export function AnswerOption({
  label,
  text,
  selected,
  state,
  disabled,
  onSelect,
}: AnswerOptionProps) {
  // The look of a picked option holds only while there is no verdict; then the colours of `state`
  // take over.
  const isChosen = selected && state === 'idle';
  const spokenState = isChosen ? '，已选择' : SPOKEN[state];
  const look = looks[state];
  return (
    <PressArea
      aria-checked={selected}
      aria-label={`${label}，${text}${spokenState}`}
      disabled={disabled}
      onPress={() => onSelect?.(label)}
      pressedOpacity={s.pressed.opacity}
      role="radio"
      style={[styles.option, isChosen && styles.chosen, look.option]}
    >
      <Text style={[styles.label, look.mark]}>{label}</Text>
      <Text style={styles.text}>{text}</Text>
      {state === 'correct' && <CaacIcon color={firstLevelTheme.success} name="check" size={20} />}
      {state === 'wrong' && <Text style={[styles.cross, look.mark]}>×</Text>}
    </PressArea>
  );
}

const { success, danger } = firstLevelTheme;

/**
 * Comes last in the style array, so its border colour wins over the one in `styles.option`. `idle`
 * has empty entries, so each state can be looked up without a check.
 */
const looks = {
  idle: StyleSheet.create({ option: {}, mark: {} }),
  correct: StyleSheet.create({
    option: { borderColor: success, backgroundColor: '#F0F8F3' },
    mark: { color: success },
  }),
  wrong: StyleSheet.create({
    option: { borderColor: danger, backgroundColor: '#FFF3F3' },
    mark: { color: danger },
  }),
};

/**
 * The label's fixed width lets the texts begin at the same edge, and a long text can make the row
 * higher than its minimum.
 */
const styles = StyleSheet.create({
  option: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
    borderColor: firstLevelTheme.border,
    borderRadius: radii.sm,
    borderWidth: 1,
  },
  chosen: { backgroundColor: firstLevelTheme.accentSoft },
  label: { ...pageText.title, width: 20 },
  text: { ...pageText.body, flex: 1 },
  // As wide as the other mark, so that the text keeps its lines.
  cross: { width: 20, fontSize: 22, lineHeight: 24, textAlign: 'center' },
});
