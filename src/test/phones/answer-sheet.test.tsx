/*
 * Draws the sheet with a single question, reads the width in percent from that question's cell and
 * adds up seven such widths in single precision, for a range of row widths.
 */
import { act } from 'react';
import { StyleSheet } from 'react-native';
import { createRoot } from 'test-renderer';
import { AnswerSheet } from '@/features/exam/mock/answer-sheet';
import { fakeQuestion } from '@/test/fake-question';
import { findView } from './find-view';

/**
 * Whole widths from 280 to 679.
 */
const ROOMS = Array.from({ length: 400 }, (_, more) => 280 + more);

test('seven questions fit into a row, however phones round', async () => {
  const root = createRoot();
  await act(async () =>
    root.render(
      <AnswerSheet
        choices={new Map()}
        disabled={false}
        index={0}
        onPick={() => {}}
        questions={[fakeQuestion('1')]}
      />,
    ),
  );
  const cell = findView(root.container, (props) => props.accessibilityLabel === '第1题，未答');
  const percent = Number.parseFloat(StyleSheet.flatten(cell?.props.style).width);
  // Phones lay out with numbers of seven digits.
  const { fround } = Math;
  const fillRow = (room: number) => {
    const width = fround(fround(fround(percent) * room) * fround(0.01));
    return Array(7)
      .fill(width)
      .reduce((sum, next) => fround(sum + next));
  };
  // The comparison is negated so that NaN counts as a failure too: a width that can't be parsed
  // would list all the rooms instead of passing.
  expect(ROOMS.filter((room) => !(fillRow(room) <= room))).toEqual([]);
});
