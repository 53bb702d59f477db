/*
 * Checks the way from a server's status to what each reader sees. First the status is reduced to
 * one of the screens' own, then the bills and the reader decide the hint, and last the section
 * rules of both parties are compared with a table of letters. The rules for evaluating an order
 * are tested on their own.
 */
import {
  canEvaluateOrder,
  getOrderStatusConfig,
  getPilotOrderStatusConfig,
  getPublicOrderStatusConfig,
  normalizeOrderStatus,
  ORDER_STATUS_CONFIGS,
  type OrderUiStatus,
} from './order-status';
import * as pilot from './pilot-sections';
import * as user from './user-sections';

// Whole names are tried first, then names contained in the text: order_completed isn't in the
// table, but contains completed.
test.each([
  [undefined, 'pending'],
  ['  ', 'pending'],
  ['unheard of', 'pending'],
  ['PROGRESS', 'working'],
  ['work_completed', 'work_done'],
  ['order_completed', 'finished'],
  ['user_canceled', 'cancelled'],
  // The table's order decides, not the longer name.
  ['已取消(超时)', 'timeout'],
])('the server status %s is shown as %s', (status, shown) => {
  expect(normalizeOrderStatus(status)).toBe(shown);
});

/**
 * Holds just what the hints depend on; a `deletedAt` marks the bill as given up.
 */
const bill = (status: string, deletedAt?: string) => ({ stageId: '1', status, deletedAt });

// For the user a bill to confirm goes before one to pay, and a bill given up counts as none. The
// pilot's hint stays the same whatever the bills while the work is in progress.
test.each([
  ['progress', [bill('pilot_submitted'), bill('user_confirmed')], '待确认账单', '按日提交账单'],
  ['progress', [bill('user_confirmed'), bill('user_rejected')], '待支付账单', '按日提交账单'],
  ['progress', [bill('pilot_submitted', '2027-03-01 09:00:00')], '等待账单', '按日提交账单'],
  ['work_completed', [bill('pilot_submitted')], '待确认账单', '等待用户支付'],
  ['work_completed', [bill('user_confirmed')], '待支付账单', '等待用户支付'],
  // One of the two has to act.
  ['work_completed', [bill('paid'), bill('user_rejected')], '等待飞手重新提交', '修改后重新提交'],
  ['work_completed', [bill('paid')], '暂无待处理账单', '暂无待处理账单'],
])('in %s with the bills %j the user reads "%s", the pilot "%s"', (status, stages, ...texts) => {
  const hints = [getOrderStatusConfig, getPilotOrderStatusConfig].map(
    (getConfig) => getConfig(status, stages).hint,
  );
  // Each text need only be part of the hint, the user's first and then the pilot's, as in the
  // array above.
  expect(hints).toEqual(texts.map((text) => expect.stringContaining(text)));
});

test('only the user is spoken to as the user', () => {
  // Called without bills, which is allowed because the stages are optional.
  const readBy = (getConfig: typeof getOrderStatusConfig) =>
    ['accepted', 'cancelled', 'completed'].map((status) => {
      const { label, hint } = getConfig(status);
      return [label, hint];
    });
  expect(readBy(getOrderStatusConfig)).toEqual([
    ['已接单', undefined],
    ['已取消', '您已取消该订单，如需服务请重新下单。'],
    ['订单已完结', '感谢您的使用'],
  ]);
  expect(readBy(getPilotOrderStatusConfig)).toEqual([
    ['已接单', '请核对作业信息后开始现场作业'],
    ['已取消', '用户已取消该订单'],
    ['订单已完结', '感谢您的使用'],
  ]);
  expect(readBy(getPublicOrderStatusConfig)).toEqual([
    ['已被接单', '该订单已有飞手接单'],
    ['已取消', '用户已取消该订单'],
    ['订单已完结', '该订单已有飞手接单'],
  ]);
});

test('only a finished order without an evaluation can be evaluated', () => {
  // The text 0 counts as no evaluation, although a text that isn't empty is truthy and needs a
  // check of its own.
  const ids = [undefined, '', 0, '0', '7'];
  expect(ids.map((id) => canEvaluateOrder('finished', id))).toEqual([
    true,
    true,
    true,
    true,
    false,
  ]);
  expect(canEvaluateOrder('work_done', undefined)).toBe(false);
});

// One letter for each status, in the order of an order's life; "p" needs pictures, "u" an address.
const SECTIONS = {
  user: {
    shouldShowPilot: '-yyyy--',
    shouldShowJobCode: 'y------',
    shouldShowServicePrice: 'yyy----',
    shouldShowBill: '--yyy--',
    shouldShowConditions: 'yyy----',
    shouldShowOrderInfo: 'yyy--yy',
    shouldShowAcceptTime: 'yyyyy--',
    shouldShowWorkScene: 'yppppyy',
    shouldShowContract: '-uu----',
  },
  pilot: {
    shouldShowUser: 'yyyyy--',
    shouldShowServicePrice: '-yyy---',
    shouldShowBill: '--yyy--',
    shouldShowConditions: '-yy----',
    shouldShowOrderInfo: '-yyyyyy',
    shouldShowAcceptTime: 'yyyyy--',
    shouldShowWorkScene: 'pppppyy',
    shouldShowContract: '-uu----',
  },
};

type Rule = (status: OrderUiStatus, value?: unknown) => boolean;

test.each([
  ['user', user, SECTIONS.user],
  ['pilot', pilot, SECTIONS.pilot],
] as const)('which sections the %s sees', (_role, rules, expected) => {
  // The letters are matched by position, so the config table must keep its key order, from pending
  // to cancelled.
  const statuses = Object.keys(ORDER_STATUS_CONFIGS) as OrderUiStatus[];
  // Asks a rule twice, with a second value and with an empty one. A no to the first is a dash, a
  // yes to both is y, and a yes only with the value is p or u. The contract rule thus gives u for
  // accepted: yes with an address, no with an empty text.
  const letterOf = (name: string, status: OrderUiStatus) => {
    const rule = (rules as unknown as Record<string, Rule>)[name];
    const [something, nothing] =
      name === 'shouldShowContract' ? ['https://a.test/contract', ''] : [1, 0];
    if (!rule(status, something)) return '-';
    if (rule(status, nothing)) return 'y';
    return name === 'shouldShowContract' ? 'u' : 'p';
  };
  // Goes by the names in the expected table, so a new rule is tested only once it has a row there.
  const seen = Object.keys(expected).map((name) => [
    name,
    statuses.map((status) => letterOf(name, status)).join(''),
  ]);
  expect(Object.fromEntries(seen)).toEqual(expected);
});
