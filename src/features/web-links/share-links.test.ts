/*
 * Holds the two ends of sharing together: each share function hands its text to a mocked share
 * sheet, and parseClipboardText must find the right type and address in that same text. It also
 * checks that a share is reported to analytics once, and only when it succeeded.
 */
import { trackEventData } from '@/services/analytics';
import { shareInvite, sharePilot, shareProduct, shareStore } from '@/services/share-links';
import { parseClipboardText } from './clipboard-link';

jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics/analytics-event'),
  trackEventData: jest.fn(),
}));

const sheet = jest.fn();
Object.assign(navigator, { share: sheet });

beforeEach(() => jest.clearAllMocks());

// The id has nineteen digits, more than a JavaScript number holds exactly, so turning it into a
// number on the way would change its end and fail the match.
test.each([
  [
    'pilot',
    sharePilot,
    'flyer',
    '发现了一位专业飞手【飞手陈默】，',
    /\/pilot\/1873920456136927133$/,
  ],
  [
    'store',
    shareStore,
    'store',
    '发现了一个宝藏店铺【飞手陈默】，',
    /\/store\/1873920456136927133$/,
  ],
  ['product', shareProduct, 'product', '挖到好物【飞手陈默】，', /\/product\/1873920456136927133$/],
  [
    'invite',
    shareInvite,
    'invite',
    '赚现金红包 100%中奖，',
    /\/invite\?code=1873920456136927133$/,
    '邀请好友赚现金',
  ],
])('whoever copies a shared %s finds it in the app', async (...sharing) => {
  // Only the invite row brings a heading of its own; the shorter rows fall back to the shared
  // name.
  const [scene, share, type, words, url, heading = '飞手陈默'] = sharing;
  await share('1873920456136927133', '飞手陈默');
  const [{ title, text }] = sheet.mock.lastCall;
  expect(title).toBe(heading);
  expect(text).toMatch(`复制该条文字打开禾翼云途app，${words} http`);
  expect(parseClipboardText(text)).toMatchObject({ type, url: expect.stringMatching(url) });
  expect(jest.mocked(trackEventData).mock.calls).toEqual([
    ['share_content', { scene, share_platform: 'system_share' }],
  ]);
});

// The message of the rejection tells the two apart: "User cancelled" resolves, "No app" reaches
// the caller.
test('a cancelled share ends quietly, a failed one fails, and neither counts', async () => {
  sheet.mockRejectedValueOnce(new Error('User cancelled'));
  await sharePilot('7', '');
  sheet.mockRejectedValueOnce(new Error('No app'));
  await expect(sharePilot('7', '')).rejects.toThrow('No app');
  expect(trackEventData).not.toHaveBeenCalled();
});
