/*
 * Checks which mistake the validation reports first, and that a form without mistakes passes
 * silently. Each case changes a valid form in a few fields and names the one toast it expects, or
 * none.
 */
import { registerToastHandler } from '@/core/toast';
import { BLANK_ROW, type LadderFormRow, type QuoteForm, toQuoteForm } from './quote-form-state';
import { validateQuoteForm } from './validate-quote-form';

const toasts = jest.fn();
registerToastHandler(toasts);

/**
 * A valid step; the cases override single fields of it.
 */
const ROW: LadderFormRow = { start: '0', end: '100', unit: '吨', price: '12.5' };
const ranges = (heightStart: string, heightEnd: string, distStart = '0', distEnd = '0') => ({
  heightStart,
  heightEnd,
  distStart,
  distEnd,
});
/**
 * A null stands for a blank row, which the validation skips.
 */
const rows = (...changes: (Partial<LadderFormRow> | null)[]) => ({
  ladder: changes.map((change) => (change ? { ...ROW, ...change } : BLANK_ROW)),
});

// Where a form has several mistakes, the expected text shows which check comes first. "1e0" is
// read as 1, so a range from 2 to it is reversed. Types 1 and 3 pass with senseless ranges, as
// only type 2 has them checked.
test.each<[number, Partial<QuoteForm>, string | undefined]>([
  [2, {}, undefined],
  [2, { name: ' ', ...ranges('', '') }, '请输入模板名称'],
  [2, ranges('10', ''), '请填写完整的高低落差'],
  [2, ranges('-1', '5'), '高低落差不能为负数'],
  [2, ranges('8', '3'), '高低落差最低值不能大于最高值'],
  [2, ranges('3', '3', '', '3'), '请填写完整的运距'],
  [2, ranges('3', '3', '0', '-3'), '运距不能为负数'],
  [2, ranges('3', '3', '2', '1e0'), '运距最小值不能大于最大值'],
  [1, ranges('', '-1', 'x', ''), undefined],
  [3, ranges('', '-1', 'x', ''), undefined],
  [2, rows(null, null), '请至少填写一条阶梯报价'],
  [2, rows(null, {}, null), undefined],
  [2, rows(null, { start: '5', end: '' }), '第1条阶梯：请输入结束值'],
  [2, rows({}, null, { start: '', end: '', unit: ' ', price: '' }), '第2条阶梯：请输入起始值'],
  [2, rows({ end: '-1' }), '第1条阶梯：区间值不能为负数'],
  [2, rows({ start: '101', unit: '' }), '第1条阶梯：起始值不能大于结束值'],
  [2, rows({ unit: ' ', price: '' }, { start: '' }), '第1条阶梯：请输入单位'],
  [2, rows({}, { price: '0' }), '第2条阶梯：请输入有效的单价'],
  [2, rows({ price: '12元' }), '第1条阶梯：请输入有效的单价'],
])('type %i with %j: %s', (quoteType, changes, mistake) => {
  // The toast mock is shared by all cases, so the calls of the previous one have to go first.
  toasts.mockClear();
  const form = { ...toQuoteForm(undefined), name: '果园', ...ranges('0', '0'), ...rows({}) };
  expect(validateQuoteForm(quoteType, { ...form, ...changes })).toBe(!mistake);
  expect(toasts.mock.calls.map(([toast]) => toast.title)).toEqual(mistake ? [mistake] : []);
});
