/*
 * Checks the browser's and the phone's way to open a web page: which addresses they refuse before
 * anything opens, and which message a failure carries. The first is watched through window.open,
 * the second through a mock of the library.
 */
import { openInAppBrowser } from '@/platform/in-app-browser';

/**
 * Jest lifts the mock above this line, and its factory may use a variable of the file only if the
 * name begins with "mock".
 */
const mockOpenBrowser = jest.fn();
jest.mock('expo-web-browser', () => ({
  openBrowserAsync: mockOpenBrowser,
  WebBrowserPresentationStyle: {},
}));

const open = jest.spyOn(window, 'open');

test('only web addresses open, and the reasons of a failure can be shown', async () => {
  open.mockReturnValue({ opener: window } as unknown as Window);
  await openInAppBrowser('HTTPS://example.com/a');
  expect(open).toHaveBeenCalledWith('https://example.com/a', '_blank');

  // A browser gives null when it blocks the new tab.
  open.mockClear().mockReturnValue(null);
  await expect(openInAppBrowser('https://example.com/')).rejects.toThrow('允许弹出窗口');
  open.mockClear();
  for (const url of ['javascript:alert(1)', 'derezir://user', 'market://details?id=1', 'a.apk']) {
    await expect(openInAppBrowser(url)).rejects.toThrow('网页地址有误');
  }
  expect(open).not.toHaveBeenCalled();
});

test('phones refuse the same addresses, and tell a failure in words of the app', async () => {
  const phone = jest.requireActual<typeof import('./index')>('./index.ts');
  await expect(phone.openInAppBrowser('file:///etc/hosts')).rejects.toThrow('网页地址有误');
  expect(mockOpenBrowser).not.toHaveBeenCalled();
  await phone.openInAppBrowser('https://example.com/');
  expect(mockOpenBrowser).toHaveBeenCalled();
  mockOpenBrowser.mockRejectedValueOnce(new Error('No matching browser activity found'));
  await expect(phone.openInAppBrowser('https://example.com/')).rejects.toThrow('无法打开网页');
});
