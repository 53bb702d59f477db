/*
 * Presses the buttons of the bar and compares the calls that reach the mocked alerts, links,
 * pages, sharing and analytics. The bar and its `useProductContact` are the real ones, so the
 * order of events and the guard against repeated presses are tested through them.
 */
import { render, screen } from '@testing-library/react';
import { openPage } from '@/core/navigation/open-page';
import { showAlert } from '@/platform/alert';
import { openUrl } from '@/platform/opener';
import { trackEventData } from '@/services/analytics';
import { shareProduct } from '@/services/share-links';
import { press, settle } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { ProductBottomBar } from './product-bottom-bar';

jest.mock('@/core/navigation/open-page', () => ({ openPage: jest.fn() }));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/opener', () => ({ openUrl: jest.fn() }));
jest.mock('@/services/share-links', () => ({ shareProduct: jest.fn() }));
// Only the sending is replaced; the rest comes from the real `analytics-event`.
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics/analytics-event'),
  trackEventData: jest.fn(),
}));

const PUMP = { productId: '7', productName: '水泵' };
const alerts = () => jest.mocked(showAlert).mock.calls;
const events = () => jest.mocked(trackEventData).mock.calls;
const interaction = (action: string) => [
  'product_detail_interaction',
  { action, product_id: '7', title: '水泵' },
];

beforeEach(() => {
  // Forgets the recorded calls only; what a test has made a mock return stays in force.
  jest.clearAllMocks();
  jest.useFakeTimers();
});

test('each way to the shop is taken once, however often it is pressed', async () => {
  jest.mocked(openUrl).mockResolvedValue();
  // Slow phones take their time to show the sheet.
  jest.mocked(shareProduct).mockReturnValue(new Promise(() => {}));
  const buy = jest.fn();
  const shop = { merchantImUserId: '3', phone: '0551-1' };
  render(<ProductBottomBar {...PUMP} {...shop} onPrimaryActionPress={buy} />, {
    wrapper: SafeArea,
  });
  for (const name of ['电话咨询', '分享商品', '在线咨询商家', '立即购买']) {
    await press(name);
    // Comes before anything has settled and must do nothing, so four buttons pressed twice give
    // four interactions, not eight.
    await press(name);
    await settle();
  }
  // The promise of `shareProduct` never settles, so sharing still counts as under way and this
  // third press is ignored as well.
  await press('分享商品');

  expect(events()).toEqual([
    interaction('call'),
    interaction('share'),
    interaction('chat'),
    ['chat_open', { biz_id: 'C2C3', scene: '商品详情' }],
    interaction('buy_now'),
  ]);
  expect(jest.mocked(openUrl).mock.calls).toEqual([['tel:0551-1']]);
  expect(jest.mocked(shareProduct).mock.calls).toEqual([['7', '水泵']]);
  // The conversation is the shop's user id, 3, behind the prefix C2C; the `chat_open` event
  // carries the same value.
  expect(jest.mocked(openPage).mock.calls).toEqual([
    [{ pathname: '/chat-demo', params: { conversationID: 'C2C3' } }],
  ]);
  expect(buy).toHaveBeenCalledTimes(1);
  expect(alerts()).toEqual([]);
});

test('says what is missing, and asks where nothing follows', async () => {
  const { rerender } = render(<ProductBottomBar {...PUMP} primaryActionText="预约" />, {
    wrapper: SafeArea,
  });
  for (const name of ['电话咨询', '在线咨询商家', '预约']) {
    await press(name);
    await settle();
  }
  // Without a phone number or a user id the press ends in an alert and isn't tracked. The main
  // action is tracked even without a handler, and asks for confirmation under its own title.
  expect(alerts()).toEqual([
    ['提示', '暂无联系电话'],
    ['提示', '暂无客服信息'],
    ['预约', '确认继续操作？'],
  ]);
  expect(events()).toEqual([interaction('reserve')]);

  rerender(<ProductBottomBar {...PUMP} showPrimaryAction={false} />);
  expect(screen.getAllByRole('button')).toHaveLength(3);
});
