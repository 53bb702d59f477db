/*
 * Renders the question card and checks it through roles, spoken labels and visible text. The table
 * lays changes over one right answer, B, and expects both the options' labels and the lines of the
 * judgement to follow. The last test follows a choice that has not been judged yet.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { AnswerResult } from '@/services/api/caac';
import { QuestionCard } from './question-card';

const QUESTION = {
  stem: '小型无人机的空机重量不超过多少？',
  categoryName: '民航法规与空域',
  options: [
    { label: 'A', text: '4千克' },
    { label: 'B', text: '15千克' },
    { label: 'C', text: '25千克' },
  ],
};
const RESULT: AnswerResult = {
  correct: true,
  answerLabel: 'B',
  selectedLabel: 'B',
  explanation: '',
  inWrongBook: false,
};

/**
 * The label carries the mark as well as the text, so comparing this list checks order, wording and
 * state at once.
 */
const spokenOptions = () =>
  screen.getAllByRole('radio').map((option) => option.getAttribute('aria-label'));

// Each row holds a name, the changes to RESULT, the expected labels and the texts to be found. In
// the last row the right label D belongs to no option, so only the chosen A is marked.
test.each<[string, Partial<AnswerResult>, string[], RegExp[]]>([
  [
    'a right answer',
    {},
    ['A，4千克', 'B，15千克，正确答案', 'C，25千克'],
    [/^回答正确$/, /^正确答案：B\s你的答案：B$/, /^本题暂未提供解析$/],
  ],
  [
    'a wrong answer',
    { correct: false, selectedLabel: 'C', explanation: '见分类标准。', inWrongBook: true },
    ['A，4千克', 'B，15千克，正确答案', 'C，25千克，回答错误'],
    [/^回答错误$/, /你的答案：C$/, /^答案解析$/, /^见分类标准。$/, /^已在对应错题库中/],
  ],
  [
    'no answer',
    { correct: false, selectedLabel: '' },
    ['A，4千克', 'B，15千克，正确答案', 'C，25千克'],
    [/^未作答$/, /你的答案：未答$/],
  ],
  [
    'an answer that no option has',
    { correct: false, selectedLabel: 'A', answerLabel: 'D' },
    ['A，4千克，回答错误', 'B，15千克', 'C，25千克'],
    [/^正确答案：D/],
  ],
])('%s is judged where it stands, and nothing more can be chosen', (_, given, options, texts) => {
  const onSelect = jest.fn();
  const result = { ...RESULT, ...given };
  render(<QuestionCard onSelect={onSelect} question={QUESTION} result={result} />);
  expect(spokenOptions()).toEqual(options);
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
  // onSelect is given and disabled is not, so it is the result alone that must keep these clicks
  // from getting through.
  for (const option of screen.getAllByRole('radio')) fireEvent.click(option);
  expect(onSelect).not.toHaveBeenCalled();
});

test('a choice is told, and shows until it is judged', () => {
  const onSelect = jest.fn();
  const card = (props: { selected?: string; disabled?: boolean }) => (
    <QuestionCard {...props} onSelect={onSelect} question={QUESTION} />
  );
  const { rerender } = render(card({}));
  fireEvent.click(screen.getByRole('radio', { name: 'C，25千克' }));
  expect(onSelect.mock.calls).toEqual([['C']]);
  // The card keeps no choice of its own: 已选择 appears only once selected comes in as a prop.
  rerender(card({ selected: 'C', disabled: true }));
  expect(spokenOptions()).toEqual(['A，4千克', 'B，15千克', 'C，25千克，已选择']);
  fireEvent.click(screen.getByRole('radio', { name: 'A，4千克' }));
  expect(onSelect).toHaveBeenCalledTimes(1);
});
