import { trackEventData } from '@/services/analytics';
import { sharePilot } from '@/services/share-links';
import { parseClipboardText } from './clipboard-link';

jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics/analytics-event'),
  trackEventData: jest.fn(),
}));

const sheet = jest.fn();
Object.assign(navigator, { share: sheet });

beforeEach(() => jest.clearAllMocks());

test('whoever copies a shared pilot finds that pilot in the app', async () => {
  await sharePilot('1873920456136927133', '飞手陈默');
  const [{ title, text }] = sheet.mock.lastCall;
  expect(title).toBe('飞手陈默');
  expect(text).toMatch(/^复制该条文字打开禾翼云途app，发现了一位专业飞手【飞手陈默】， http/);
  expect(parseClipboardText(text)).toMatchObject({
    type: 'flyer',
    url: expect.stringMatching(/\/pilot\/1873920456136927133$/),
  });
  expect(jest.mocked(trackEventData).mock.calls).toEqual([
    ['share_content', { scene: 'pilot', share_platform: 'system_share' }],
  ]);
});

test('a cancelled share ends quietly, a failed one fails, and neither counts', async () => {
  sheet.mockRejectedValueOnce(new Error('User cancelled'));
  await sharePilot('7', '');
  sheet.mockRejectedValueOnce(new Error('No app'));
  await expect(sharePilot('7', '')).rejects.toThrow('No app');
  expect(trackEventData).not.toHaveBeenCalled();
});
