/*
 * Checks how missing numbers are put into words: an absent chance isn't a chance of 0, and a rate
 * needs at least one answer.
 */
import { render, screen } from '@testing-library/react';
import { EstimateCard } from './estimate-card';
import { ProgressRow } from './progress-row';

test.each([
  [undefined, '样本不足，暂不估计'],
  [0, '0%'],
])('with a chance of %s it says %s', (probability, text) => {
  render(
    <EstimateCard estimate={{ probability, sampleSize: 3, minSample: 60, description: '' }} />,
  );
  expect(screen.getByText(text)).toBeTruthy();
});

test.each([
  [0, '顺序练习，已练 0 / 8 题，50%，已练题最近作答正确率 —'],
  [4, '顺序练习，已练 4 / 8 题，50%，已练题最近作答正确率 75%'],
])('after %s questions a row says "%s"', (answered, name) => {
  // Accuracy is 75 in both cases, so the dash can only come from the 0.
  const progress = { bank: 'theory', answered, total: 8, coverage: 50, accuracy: 75 } as const;
  render(<ProgressRow onPress={jest.fn()} progress={{ ...progress, wrongTotal: 0 }} />);
  expect(screen.getByRole('button').getAttribute('aria-label')).toBe(name);
});
