/*
 * Checks how the order code page saves its picture, with album, snapshot, alert and analytics
 * calls mocked. The default answers describe a run that works: permission is missing, gets
 * explained and granted, and the picture is stored. Cases then break one step each and compare
 * alerts, toasts and events. The album permission helper isn't mocked itself, so its order of
 * steps takes part in the test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { toast } from '@/core/toast';
import { showAlert } from '@/platform/alert';
import { hasAlbumPermission, requestAlbumPermission, saveToAlbum } from '@/platform/photo-album';
import { takeViewSnapshot } from '@/platform/view-snapshot';
import { trackEventData } from '@/services/analytics';
import { toUserInfo } from '@/services/api/login-answers';
import { explainBeforePermission } from '@/services/explain-before-permission';
import { saveRoleSession } from '@/session';
import { holdNextCall } from '@/test/hold-next-call';
import { press, settle } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { MyOrderCodePage } from './my-order-code-page';

jest.mock('expo-router', () => ({ router: {}, useIsFocused: () => true }));
jest.mock('@/platform/alert');
jest.mock('@/platform/photo-album', () => ({
  hasAlbumPermission: jest.fn(),
  requestAlbumPermission: jest.fn(),
  saveToAlbum: jest.fn(),
}));
jest.mock('@/platform/view-snapshot');
jest.mock('@/services/explain-before-permission');
// The event names stay real; only the sending is replaced.
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  trackEventData: jest.fn(),
}));

const told = jest.spyOn(toast, 'success');
const SAVE = '保存至相册';
/**
 * Follows from the user id 7 that is stored before each test.
 */
const CODE = { code_id: 'ordcode_7' };

beforeEach(() => {
  jest.useFakeTimers();
  // Clears calls but not answers, so the defaults below are set anew after a case has changed one.
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  const userInfo = toUserInfo({ userId: '7', nickname: '陈默' });
  // The page reads id and name from the session, so this must come before rendering.
  saveRoleSession('user', { token: 'token', refreshToken: 'refresh', role: 'user', userInfo });
  jest.mocked(hasAlbumPermission).mockResolvedValue(false);
  jest.mocked(explainBeforePermission).mockResolvedValue(true);
  jest.mocked(requestAlbumPermission).mockResolvedValue(true);
  jest.mocked(takeViewSnapshot).mockResolvedValue('file:///code.png');
  jest.mocked(saveToAlbum).mockResolvedValue();
});

const FAILURE = ['保存失败', '无法保存图片到相册'];

// Columns: the case, the answer it changes, the alerts expected, and the save status reported.
// When the explanation is declined or the system refuses, no status is sent at all; 'fail' stands
// for an error that was thrown.
test.each([
  ['all goes well', () => {}, [], ['success']],
  ['nobody agrees', () => jest.mocked(explainBeforePermission).mockResolvedValue(false), [], []],
  [
    'the system refuses',
    () => jest.mocked(requestAlbumPermission).mockResolvedValue(false),
    [['权限不足', '需要相册权限才能保存图片']],
    [],
  ],
  [
    'the permission can not be read',
    () => jest.mocked(hasAlbumPermission).mockRejectedValue(new Error()),
    [FAILURE],
    ['fail'],
  ],
  [
    'there is no picture',
    () => jest.mocked(takeViewSnapshot).mockRejectedValue(new Error()),
    [FAILURE],
    ['fail'],
  ],
  [
    'the album takes nothing',
    () => jest.mocked(saveToAlbum).mockRejectedValue(new Error()),
    [FAILURE],
    ['fail'],
  ],
])('when %s, it is told, and the code can be saved again', async (_case, prepare, alerts, ends) => {
  prepare();
  render(<MyOrderCodePage />, { wrapper: SafeArea });
  await press(SAVE);
  expect(jest.mocked(showAlert).mock.calls).toEqual(alerts);
  expect(told.mock.calls).toEqual(ends.includes('success') ? [['已保存至相册']] : []);
  // The view event comes first and once; a save adds at most one more.
  expect(jest.mocked(trackEventData).mock.calls).toEqual([
    ['my_order_code_view', CODE],
    ...ends.map((status) => ['my_order_code_save', { ...CODE, save_status: status }]),
  ]);
  // A press right after the first is ignored although the save has ended. Once `settle` has run,
  // the next one counts, so the permission is read twice in all.
  await press(SAVE);
  expect(hasAlbumPermission).toHaveBeenCalledTimes(1);
  await settle();
  await press(SAVE);
  expect(hasAlbumPermission).toHaveBeenCalledTimes(2);
});

test('a double press saves once, and a page that was left saves nothing', async () => {
  const answer = holdNextCall(jest.mocked(explainBeforePermission));
  const { unmount } = render(<MyOrderCodePage />, { wrapper: SafeArea });
  const button = screen.getByRole('button', { name: SAVE });
  // Both clicks fall into one `act`, before a render could disable the button, so the page's
  // guards must stop the second by themselves.
  await act(async () => {
    fireEvent.click(button);
    fireEvent.click(button);
  });
  await press('保存中...');
  expect(explainBeforePermission).toHaveBeenCalledTimes(1);

  // Unmounting empties the card's ref. The consent that comes afterwards must then end the save
  // before a snapshot, and without an alert.
  unmount();
  await act(async () => answer(true));
  expect(takeViewSnapshot).not.toHaveBeenCalled();
  expect(showAlert).not.toHaveBeenCalled();
});
