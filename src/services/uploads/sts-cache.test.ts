/*
 * Checks how long credentials are reused and when they are fetched anew. The mocked fetch builds a
 * new object for each call, so `toBe` tells a cached answer from a fresh one, while a mocked clock
 * moves to either side of the expiry.
 */
import { startSessionEpoch } from '@/core/storage';
import { fetchStsCredentials } from '@/services/api/cos';
import { clearStsCache, getStsCredentials } from '@/services/uploads';

jest.mock('@/services/api/cos');

const NOW = 1_757_000_000_000;
const END = 1_757_000_600_000;
const fetchCredentials = jest.mocked(fetchStsCredentials);

// One moment written in five ways, then two times that can't be read, which count as 30 minutes
// from now.
test.each([
  [END / 1000, END],
  [END, END],
  [` ${END / 1000} `, END],
  [`${END}`, END],
  [new Date(END).toISOString(), END],
  ['soon', NOW + 30 * 60_000],
  [undefined, NOW + 30 * 60_000],
])('credentials until %j are kept for their role until a minute before', async (time, end) => {
  clearStsCache();
  fetchCredentials.mockClear();
  fetchCredentials.mockImplementation(async () => ({ ...KEYS, expiredTime: time }));
  const now = jest.spyOn(Date, 'now').mockReturnValue(NOW);

  const first = await getStsCredentials('user');
  // With 60 s to spare, 61 s before the end is still 1 s early enough; at 60 s the sum equals the
  // end, and that no longer counts as valid.
  now.mockReturnValue(end - 61_000);
  expect(await getStsCredentials('user')).toBe(first);
  await getStsCredentials('pilot');
  now.mockReturnValue(end - 60_000);
  expect(await getStsCredentials('user')).not.toBe(first);
  expect(fetchCredentials.mock.calls.map(([options]) => options?.account?.role)).toEqual([
    'user',
    'pilot',
    'user',
  ]);
});

test('whoever logs in next gets credentials of their own', async () => {
  fetchCredentials.mockImplementation(async () => ({ ...KEYS, expiredTime: undefined }));
  const first = await getStsCredentials('user');
  // Credentials without a time hold for 30 minutes, so it is the new session that forces the
  // second fetch.
  startSessionEpoch('user');
  expect(await getStsCredentials('user')).not.toBe(first);
});

const KEYS = {
  tmpSecretId: 'id',
  tmpSecretKey: 'key',
  sessionToken: 'token',
  bucket: '',
  region: '',
  endpoint: '',
};
