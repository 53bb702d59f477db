import { openUrl } from '@/platform/opener';
import { startNavigation } from './start-navigation';

jest.mock('@/platform/opener', () => ({ openUrl: jest.fn(async () => {}) }));

const OWN = ['own.test'];

test.each([
  // where the page leads, whether the view follows, whether the phone opens it
  ['', true, false],
  ['about:blank', true, false],
  ['https://a.own.test/b', true, false],
  ['https://foreign.test/', false, false],
  ['tel:10086', false, true],
  ['WEIXIN://dl/chat', false, true],
  ['javascript:alert(1)', false, false],
  ['Data:text/html,x', false, false],
  ['file:///etc/hosts', false, false],
  ['content://media/1', false, false],
  ['blob:https://own.test/1', false, false],
  ['java\nscript:alert(1)', false, false],
  ['no address', false, false],
])('%j: followed %s, handed over %s', (url, isFollowed, isHandedOver) => {
  expect(startNavigation(url, OWN)).toBe(isFollowed);
  expect(jest.mocked(openUrl).mock.calls).toEqual(isHandedOver ? [[url]] : []);
  jest.mocked(openUrl).mockClear();
});

test('a page of another host leads wherever it wants', () => {
  expect(startNavigation('https://foreign.test/', [])).toBe(true);
});
