import {
  canEvaluateOrder,
  getOrderStatusConfig,
  getPilotOrderStatusConfig,
  normalizeOrderStatus,
  ORDER_STATUS_CONFIGS,
  type OrderUiStatus,
} from './order-status';
import * as pilot from './pilot-sections';
import * as user from './user-sections';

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

test('the pilot has hints of their own for some statuses, and the user keeps theirs', () => {
  expect(getPilotOrderStatusConfig('accepted').hint).toBe('请核对作业信息后开始现场作业');
  expect(getOrderStatusConfig('accepted').hint).toBeUndefined();
  expect(getPilotOrderStatusConfig('completed')).toBe(ORDER_STATUS_CONFIGS.finished);
});

test('only a finished order without an evaluation can be evaluated', () => {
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
  const statuses = Object.keys(ORDER_STATUS_CONFIGS) as OrderUiStatus[];
  const letterOf = (name: string, status: OrderUiStatus) => {
    const rule = (rules as unknown as Record<string, Rule>)[name];
    const [something, nothing] =
      name === 'shouldShowContract' ? ['https://a.test/contract', ''] : [1, 0];
    if (!rule(status, something)) return '-';
    if (rule(status, nothing)) return 'y';
    return name === 'shouldShowContract' ? 'u' : 'p';
  };
  const seen = Object.keys(expected).map((name) => [
    name,
    statuses.map((status) => letterOf(name, status)).join(''),
  ]);
  expect(Object.fromEntries(seen)).toEqual(expected);
});
