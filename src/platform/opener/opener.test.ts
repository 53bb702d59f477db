/*
 * Checks where `openUrl` sends each kind of address: this site, a new tab, a hidden frame or an
 * error. `window.open` is a spy throughout, and fake timers stand in for the wait for another
 * program.
 */
import { openUrl } from '@/platform/opener';

const open = jest.spyOn(window, 'open');

beforeEach(() => {
  jest.useFakeTimers();
  // A fresh object for each test, since `openUrl` sets its `opener` to null.
  open.mockReset().mockReturnValue({ opener: window } as unknown as Window);
});

// All slashes and backslashes after the scheme go, so the rest can't begin with `//` and name
// another host.
test.each([
  ['derezir://user/orders?id=1', '/user/orders?id=1'],
  ['DEREZIR:///mall', '/mall'],
  ['derezir://', '/'],
  ['derezir:////evil.example/x', '/evil.example/x'],
  ['derezir:/\\\\evil.example', '/evil.example'],
])('the app link %s loads the path %s of this site', async (url, path) => {
  await openUrl(url);
  expect(open).toHaveBeenCalledWith(window.location.origin + path, '_self');
});

test('a web address opens in a tab that can not reach back, and a blocked tab is a failure', async () => {
  await openUrl('https://example.com/a?b=1');
  expect(open).toHaveBeenCalledWith('https://example.com/a?b=1', '_blank');
  expect(open.mock.results[0].value).toEqual({ opener: null });

  open.mockReturnValue(null);
  await expect(openUrl('https://example.com')).rejects.toThrow();
});

// The URL parser drops the leading space and the line break and lowers the case, so the second one
// is `javascript:` too.
test.each(['javascript:alert(1)', ' JAVA\nscript:alert(1)', 'data:text/html,x', 'no address'])(
  '%j is refused',
  async (url) => {
    await expect(openUrl(url)).rejects.toThrow();
    expect(open).not.toHaveBeenCalled();
  },
);

test('the address of another program succeeds when that takes the focus, and fails otherwise', async () => {
  const frames = () => Array.from(document.querySelectorAll('iframe'), ({ src }) => src);
  const taken = openUrl('tel:10086');
  expect(frames()).toEqual(['tel:10086']);
  window.dispatchEvent(new Event('blur'));
  await expect(taken).resolves.toBeUndefined();

  // The expectation is attached before the timers run, so the rejection already has a handler when
  // it comes.
  const ignored = expect(openUrl('mapapp://route')).rejects.toThrow();
  await jest.runAllTimersAsync();
  await ignored;
  // This page stays whatever the browser makes of the address.
  expect(frames()).toEqual(['mapapp://route']);
  expect(open).not.toHaveBeenCalled();
});
