/*
 * Checks which video ids may be asked for, how long a credential is kept, and that concurrent
 * callers share one request. The HTTP call is mocked and the clock is fake, so expiry is tested to
 * the millisecond.
 */
import { ApiError, request } from '@/core/http';
import { holdNextCall } from '@/test/hold-next-call';
import { createVidFeedItem, isPlayableVodVid } from './feed-item';
import { ensureVodFeedItemPlayAuth, resolveCacheTtlMs } from './play-auth';

jest.mock('@/core/http', () => ({ ...jest.requireActual('@/core/http'), request: jest.fn() }));

const send = jest.mocked(request);
/**
 * Pads to v and 19 characters, the shortest id that passes. The cache outlives a test, so the
 * tests below use different names.
 */
const vidOf = (name: string) => `v${name.padEnd(19, '0')}`;
const item = (vid: string) => createVidFeedItem({ id: '1', vid, title: '' });
const tokenOf = async (vid: string) => (await ensureVodFeedItemPlayAuth(item(vid))).playAuthToken;

beforeEach(() => {
  jest.useFakeTimers();
  send.mockReset();
});

// The pattern for test ids needs a zero after the v, so vtest passes while v00TEST doesn't.
test.each([
  [`v${'0'.repeat(19)}`, true],
  [` v${'a'.repeat(19)} `, true],
  [`v${'0'.repeat(18)}`, false],
  [`V${'0'.repeat(19)}`, false],
  [`v${'0'.repeat(18)}-`, false],
  [`v00TEST${'0'.repeat(19)}`, false],
  [`v0d00test${'0'.repeat(19)}`, false],
  [`vtest${'0'.repeat(19)}`, true],
  ['', false],
])('whether %j can be played', (vid, playable) => expect(isPlayableVodVid(vid)).toBe(playable));

// 100 s less the spare 30 s gives 70,000 ms; 30 s would leave 0, so the floor of 60,000 holds.
test.each([
  [3600, 3_570_000],
  [100, 70_000],
  [30, 60_000],
  [0, 240_000],
  [undefined, 240_000],
])('a credential for %s seconds is kept %d ms', (seconds, kept) =>
  expect(resolveCacheTtlMs(seconds)).toBe(kept),
);

test('one request serves whoever asks for the same video, until its answer is too old', async () => {
  const vid = vidOf('a');
  const finish = holdNextCall(send);
  const both = Promise.all([tokenOf(vid), tokenOf(vid)]);
  finish({ vid, playAuthToken: 'one', expireSeconds: 100 });
  expect(await both).toEqual(['one', 'one']);
  jest.advanceTimersByTime(69_999);
  expect(await tokenOf(vid)).toBe('one');
  jest.advanceTimersByTime(1);
  send.mockResolvedValueOnce({ video_id: vid, token: 'two' });
  expect(await tokenOf(vid)).toBe('two');
  expect(send).toHaveBeenCalledTimes(2);
});

// Two requests in all: the failed one didn't block the next, and v1 caused none.
test('a failure is forgotten, and nobody asks for what can not be played', async () => {
  const vid = vidOf('b');
  send.mockRejectedValueOnce(new ApiError(500, '系统繁忙'));
  await expect(tokenOf(vid)).rejects.toThrow('系统繁忙');
  send.mockResolvedValueOnce({ vid, playAuthToken: '' });
  await expect(tokenOf(vid)).rejects.toThrow('播放 Token 接口返回格式不正确');
  await expect(tokenOf('v1')).rejects.toThrow('该视频无效或尚未上传完成');
  expect(send).toHaveBeenCalledTimes(2);
});
