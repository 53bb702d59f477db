/*
 * Presses the bar's buttons with the phone, sharing, navigation, alerts and analytics replaced by
 * mocks. Mostly the whole list of a mock's calls is compared, so a call too many fails a test just
 * as a missing one does.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { openPage } from '@/core/navigation/open-page';
import { showAlert } from '@/platform/alert';
import { openUrl } from '@/platform/opener';
import { trackEventData } from '@/services/analytics';
import { sharePilot } from '@/services/share-links';
import { holdNextCall } from '@/test/hold-next-call';
import { press } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { StickyBottomBar } from './sticky-bottom-bar';

jest.mock('@/core/navigation/open-page', () => ({ openPage: jest.fn() }));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/opener', () => ({ openUrl: jest.fn() }));
jest.mock('@/services/share-links', () => ({ sharePilot: jest.fn() }));
// The actual event names are kept, and only the sending is replaced.
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics/analytics-event'),
  trackEventData: jest.fn(),
}));

const CHEN = { pilotId: '7', pilotName: '陈默', pilotAvatar: 'avatars/7.png', phone: '0551-1' };
const NOBODY = { pilotId: '', pilotName: '', pilotAvatar: '', phone: '' };
/**
 * The bar reads the safe area's insets, which need a provider above it.
 */
const show = (pilot: typeof CHEN) => render(<StickyBottomBar {...pilot} />, { wrapper: SafeArea });
/**
 * The arguments of one trackEventData call, for the pilot with id 7.
 */
const interaction = (action: string) => ['flyer_profile_interaction', { action, flyer_id: '7' }];

// The mocks are shared by the tests, so calls left from one would be counted in the next.
beforeEach(() => jest.clearAllMocks());

test('calls and shares, and tells only of a call that fails, once', async () => {
  show(CHEN);
  // Holds the first call open, so the second press meets a run still under way. It must neither
  // dial nor report again.
  const failCall = holdNextCall(jest.mocked(openUrl));
  // Sharing fails too, yet the alerts expected at the end hold only the one for the call.
  jest.mocked(sharePilot).mockRejectedValueOnce(new Error('No sheet'));
  await press('电话');
  await press('电话');
  await act(async () => failCall(Promise.reject(new Error('No phone'))));
  await press('分享');
  expect(openUrl).toHaveBeenCalledWith('tel:0551-1');
  expect(sharePilot).toHaveBeenCalledWith('7', '陈默');
  expect(jest.mocked(trackEventData).mock.calls).toEqual([
    interaction('call'),
    interaction('share'),
  ]);
  expect(jest.mocked(showAlert).mock.calls).toEqual([['提示', '无法拨打电话，请检查设备权限']]);
});

test.each([
  ['聊一聊', { pathname: '/chat-demo', params: { conversationID: 'C2C7' } }],
  [
    '找TA下单',
    {
      pathname: '/user/create-order',
      params: {
        preselectedFlyerId: '7',
        preselectedFlyerName: '陈默',
        preselectedFlyerAvatar: 'avatars/7.png',
      },
    },
  ],
])('two presses on %s open one page', async (name, page) => {
  show(CHEN);
  // Both clicks come with nothing awaited between them, like a quick double press.
  await act(async () => {
    const button = screen.getByRole('button', { name });
    fireEvent.click(button);
    fireEvent.click(button);
  });
  expect(jest.mocked(openPage).mock.calls).toEqual([[page]]);
});

// Of the three presses only two alert: sharing without a pilot does nothing, silently.
test('says what is not known of a pilot', async () => {
  show(NOBODY);
  await press('电话');
  await press('分享');
  await press('聊一聊');
  expect(jest.mocked(showAlert).mock.calls).toEqual([
    ['提示', '该飞手暂未设置联系电话'],
    ['提示', '无法获取飞手信息，请稍后重试'],
  ]);
  // A press that is turned away must not be reported either.
  for (const unused of [trackEventData, sharePilot, openPage])
    expect(unused).not.toHaveBeenCalled();
});
