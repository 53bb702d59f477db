/*
 * Checks the same points for the user's order list, whose actions, labels and second lines differ
 * from the pilot's.
 */
import {
  formatSpecPrimary,
  getOrderActionLabel,
  getOrderListStatusStyle,
  getOrderSecondaryMeta,
  pickPrimaryActionType,
} from './user-order-list';

test.each([
  ['cancel,pay', 'pay', '去支付'],
  ['evaluation | Confirm', 'confirm', '确认账单'],
  ['CANCEL', 'cancel', '取消订单'],
  ['submit/other', 'submit', null],
])('of the actions "%s" the most urgent is %s', (actionType, action, label) => {
  const picked = pickPrimaryActionType(actionType);
  expect([picked, getOrderActionLabel(picked)]).toEqual([action, label]);
});

// Pay outweighs the status progress, while evaluation has no line of its own and leaves the
// amount: 250 reads ¥2.50.
test.each([
  [{ status: 'work_completed', actionType: 'confirm' }, '待确认订单'],
  [{ status: 'work_completed' }, '待支付'],
  [{ status: 'progress', actionType: 'pay' }, '待支付'],
  [{ status: 'completed', amount: 250, actionType: 'evaluation' }, '¥2.50'],
  [{ status: 'progress' }, undefined],
])('the second line of %o', (order, text) => {
  expect(getOrderSecondaryMeta(order)?.text).toBe(text);
});

test('a status and the ordered quantities', () => {
  expect(getOrderListStatusStyle(' ACCEPTED')).toEqual({ label: '已接单', color: '#0095FF' });
  // A text keeps all its quantities and loses only the outer blanks, whereas a list gives its
  // first complete entry.
  expect(formatSpecPrimary(' 喷洒、50亩 ')).toBe('喷洒、50亩');
  expect(formatSpecPrimary([{ value: 3 }, { value: 50, unit: '亩' }])).toBe('50亩');
});
