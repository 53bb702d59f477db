/*
 * Checks what a row of the pilot's order list says: its most urgent action, second line, status
 * and quantity. The tables mix upper and lower case, stray blanks and several separators, and
 * compare the resulting texts exactly.
 */
import {
  formatSpecPrimary,
  getPilotOrderActionLabel,
  getPilotOrderListStatusStyle,
  getPilotOrderSecondaryMeta,
  pickPilotPrimaryActionType,
} from './pilot-order-list';

// The order of the label table decides, not that of the text. With no known name the first one
// stands, and separators alone come back as they are.
test.each([
  ['endWork,startWork', 'startwork', '开始作业'],
  ['STARTWORK | submit', 'submit', '提交账单'],
  ['foo/bar', 'foo', null],
  ['foo/endWork', 'endwork', '结束作业'],
  [', /', ', /', null],
  ['', null, null],
  [undefined, null, null],
])('of the actions "%s" the most urgent is %s', (actionType, action, label) => {
  const picked = pickPilotPrimaryActionType(actionType);
  expect([picked, getPilotOrderActionLabel(picked)]).toEqual([action, label]);
});

// The undefined at the end means no second line: an amount shows only once the status is
// completed.
test.each([
  [{ status: 'progress', actionType: 'endWork,submit' }, '待提交账单'],
  [{ status: 'accepted' }, '待开始作业'],
  [{ status: 'Progress', actionType: ', /' }, '作业进行中'],
  [{ status: 'completed', amount: 0 }, '¥0.00'],
  [{ status: 'completed' }, '-'],
  [{ status: 'work_completed', amount: 100 }, undefined],
])('the second line of %o', (order, text) => {
  expect(getPilotOrderSecondaryMeta(order)?.text).toBe(text);
});

test.each([
  [' Completed ', '已完成', '#00B42A'],
  ['Pending', 'Pending', '#707070'],
  [undefined, '-', '#707070'],
])('the status %s', (status, label, color) => {
  expect(getPilotOrderListStatusStyle(status)).toEqual({ label, color });
});

test.each([
  ['喷洒、50亩', '喷洒'],
  [' 丨50亩|喷洒', '50亩'],
  ['、、', '、、'],
  [
    [
      { value: 3, unit: '' },
      { value: 0, unit: '亩' },
    ],
    '0亩',
  ],
  [[{ value: 3, unit: '' }], ''],
  [undefined, ''],
])('the ordered quantities %o', (spec, text) => {
  expect(formatSpecPrimary(spec)).toBe(text);
});
