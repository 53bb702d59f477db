import type { AnswerResult } from '@/services/api/caac';

export type OptionState = 'idle' | 'correct' | 'wrong';

/** How an option is marked: a wrong answer lights two of them, the right one and the chosen one. */
export function getAnswerOptionState(
  label: string,
  selected: string | undefined,
  result: Pick<AnswerResult, 'correct' | 'answerLabel'> | undefined,
): OptionState {
  if (!result) return 'idle';
  const isSelected = label === selected;
  if (result.correct) return isSelected ? 'correct' : 'idle';
  if (label === result.answerLabel) return 'correct';
  return isSelected ? 'wrong' : 'idle';
}
