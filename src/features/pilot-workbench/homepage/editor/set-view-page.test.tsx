/*
 * Tests the page for editing the own homepage by pressing and typing as a pilot would. Requests,
 * session and alerts are mocked, so the tests can check what is sent and what the pilot is told.
 * `open` prepares the answer to one load and shows the page; `introduce` edits the text.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { ApiError } from '@/core/http';
import { showAlert } from '@/platform/alert';
import { fetchPilotHomepage, updatePilotHomepage } from '@/services/api/pilot-homepage';
import { toOwnHomepage } from '@/services/api/pilot-homepage-answers';
import { createUserInfoModel } from '@/session';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press, pressText, type } from '@/test/press';
import type { OwnHomepage } from './homepage-form';
import { SetViewPage } from './set-view-page';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/session', () => ({ createUserInfoModel: jest.fn(), refreshUserInfo: jest.fn() }));
// Replaces just the two requests; the module's other exports stay real.
jest.mock('@/services/api/pilot-homepage', () => ({
  ...jest.requireActual('@/services/api/pilot-homepage'),
  fetchPilotHomepage: jest.fn(),
  updatePilotHomepage: jest.fn(),
}));

/**
 * Has the odd cases on purpose: a relative picture path, an empty entry that must not be sent
 * back, a tag the editor doesn't offer (测绘), and no drone name.
 */
const FULL = toOwnHomepage({
  nickname: '陈默',
  introduce: '飞防六年',
  droneUrl: '["drones/1.png",""]',
  licenseUrl: '["https://a.test/license.png"]',
  serviceType: '["测绘","农业植保"]',
  regionName: '肥西县',
});

const load = jest.mocked(fetchPilotHomepage);
const update = jest.mocked(updatePilotHomepage);
/**
 * `queryAllByText` throws neither for no match nor for several.
 */
const isShown = (text: string) => screen.queryAllByText(text).length > 0;

async function open(homepage: OwnHomepage) {
  load.mockResolvedValueOnce(homepage);
  await act(async () => openRoutes('/', { './index.tsx': SetViewPage }));
}

/**
 * The field exists only once the text has been pressed. Its label goes on with the current text,
 * hence the pattern for the beginning.
 */
async function introduce(text: string) {
  await press(/^编辑个人简介/);
  type('个人简介', text);
}

// The reset also drops prepared answers and return values, so the session's model has to be given
// anew before each test.
beforeEach(() => {
  jest.resetAllMocks();
  jest.mocked(createUserInfoModel).mockReturnValue({} as ReturnType<typeof createUserInfoModel>);
});

test('saves once what is typed, with all that it doesn’t offer, and keeps newer edits', async () => {
  await open(FULL);
  expect(isShown('陈默的主页')).toBe(true);
  expect(isShown('无人机信息')).toBe(false);
  await introduce('飞防七年');
  await press('高空清洗', 'checkbox');
  // Off and on again moves a tag to the end: 测绘, 农业植保, 高空清洗 becomes 测绘, 高空清洗 and then 测绘, 高空清洗,
  // 农业植保, the order expected below.
  await press('农业植保', 'checkbox');
  await press('农业植保', 'checkbox');

  // Keeps the request open until `saved()` is called, so that the second click and the later edit
  // fall into a running save.
  const saved = holdNextCall(update);
  await act(async () => {
    const button = screen.getByLabelText('保存');
    fireEvent.click(button);
    fireEvent.click(button);
  });
  expect(update.mock.calls).toEqual([
    [
      {
        introduce: '飞防七年',
        droneUrl: [expect.stringMatching(/^http.*\/drones\/1\.png$/)],
        licenseUrl: ['https://a.test/license.png'],
        serviceType: ['测绘', '高空清洗', '农业植保'],
      },
    ],
  ]);
  // Typed before the answer arrives, which must not put the sent text back.
  await introduce('飞防八年');
  await act(async () => saved());
  expect(showAlert).toHaveBeenCalledWith('成功', '主页信息已保存');
  expect(screen.getByLabelText<HTMLTextAreaElement>('个人简介').value).toBe('飞防八年');
});

test('says what is missing, one thing after the other', async () => {
  // With two things missing, the first press names only the introduction; the photos are named
  // once that is filled in.
  await open({ ...FULL, nickname: '', introduce: '', droneUrl: [] });
  expect(isShown('飞手的主页')).toBe(true);
  await press('保存');
  await introduce('飞防七年');
  await press('保存');
  expect(update).not.toHaveBeenCalled();
  expect(jest.mocked(showAlert).mock.calls).toEqual([
    ['提示', '请输入飞手简介'],
    ['提示', '请上传无人机照片'],
  ]);
});

test('a failed save keeps the edits, and the next one sends them', async () => {
  await open(FULL);
  await introduce('飞防七年');
  // The first save is refused, the second goes through without the text being typed again.
  update.mockRejectedValueOnce(new ApiError(500, '服务繁忙')).mockResolvedValueOnce();
  await press('保存');
  expect(showAlert).toHaveBeenLastCalledWith('错误', '服务繁忙');
  await press('保存');
  expect(update.mock.lastCall?.[0].introduce).toBe('飞防七年');
});

test('a failed load can be tried again', async () => {
  // Fails the first load only; the retry gets the answer prepared further down.
  load.mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await act(async () => openRoutes('/', { './index.tsx': SetViewPage }));
  expect(isShown('网络异常')).toBe(true);
  load.mockResolvedValueOnce(FULL);
  await pressText('重试');
  expect(isShown('飞防六年')).toBe(true);
});
