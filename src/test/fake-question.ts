import type { CaacQuestion } from '@/services/api/caac';

/** A question that nobody has answered yet. */
export const fakeQuestion = (questionId: string): CaacQuestion => ({
  questionId,
  stem: `题目${questionId}`,
  options: ['A', 'B', 'C'].map((label) => ({ label, text: `选项${label}` })),
  answered: false,
  inWrongBook: false,
  wrongCount: 0,
  attemptCount: 0,
  wrongRate: 0,
});
