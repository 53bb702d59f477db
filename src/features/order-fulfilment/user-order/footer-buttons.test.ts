/*
 * Checks the labels that the user's order footer offers for a status, the handlers it is given and
 * the show flags, joined in the order in which they appear.
 */
import { type FooterButtonOptions, getFooterButtons } from './footer-buttons';

const handlers = {
  onCancelOrder: () => {},
  onEvaluate: () => {},
  onBatchConfirm: () => {},
  onBatchPay: () => {},
};
/**
 * With the flags all on, the status still decides: a pending order gets 取消订单 and nothing else.
 */
const everything = { canEvaluate: true, showBatchConfirm: true, showBatchPay: true };

test.each<[string, FooterButtonOptions]>([
  ['取消订单', { uiStatus: 'pending', ...handlers, ...everything }],
  ['取消订单', { uiStatus: 'accepted', ...handlers }],
  ['批量确认订单 合并支付', { uiStatus: 'working', ...handlers, ...everything }],
  ['合并支付', { uiStatus: 'working', ...handlers, showBatchPay: true }],
  ['', { uiStatus: 'working', ...handlers }],
  ['合并支付', { uiStatus: 'work_done', ...handlers, ...everything }],
  ['', { uiStatus: 'work_done', ...handlers, showBatchConfirm: true }],
  ['去评价', { uiStatus: 'finished', ...handlers, ...everything }],
  ['', { uiStatus: 'finished', ...handlers }],
  ['重新下单', { uiStatus: 'timeout' }],
  ['重新下单', { uiStatus: 'cancelled', ...handlers, ...everything }],
  ['', { uiStatus: 'pending' }],
  ['', { uiStatus: 'working', ...everything }],
])('offers "%s" for %j', (labels, options) => {
  // No buttons join to an empty string, so a row that expects '' stands for an empty footer.
  expect(
    getFooterButtons(options)
      .map(({ label }) => label)
      .join(' '),
  ).toBe(labels);
});
