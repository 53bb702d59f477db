/*
 * Tests how the web view shares the login with pages, and how it deals with failures, navigation
 * and titles. The platform's WebPage is replaced by a mock that records its props, so a test plays
 * the phone by calling the recorded callbacks and reads what the app sends back from mockTell. The
 * addresses of the user role are set before each test, and the expected results rest on them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { APP_VERSION } from '@/core/app-info';
import { API_CONFIG, H5_CONFIG } from '@/core/http';
import { RoleProvider } from '@/core/navigation/role-context';
import { getRoleStorage } from '@/core/storage';
import { isInternalWebViewUri } from '@/features/web-links/host-rules';
import type { PageNotice, WebPage } from '@/platform/web-view';
import { SafeArea } from '@/test/safe-area';
import { AppWebView, type AppWebViewProps } from './app-web-view';
import { WebViewScreen } from './web-view-screen';

type View = Parameters<typeof WebPage>[0];

/**
 * Jest lifts its mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock".
 */
const mockViews: View[] = [];
const mockTell = jest.fn();

jest.mock('expo-router', () => ({ useNavigation: jest.fn() }));
jest.mock('@/platform/web-view', () => ({
  WebPage: (props: View) => {
    mockViews.push(props);
    // Fills the handle as the real view would, so that answers to a page arrive in mockTell.
    if (props.ref && 'current' in props.ref) props.ref.current = { tell: mockTell };
    return <iframe title="网页" />;
  },
}));

beforeEach(() => {
  // Emptied in place, because the mock keeps pushing into this same array.
  mockViews.length = 0;
  mockTell.mockReset();
  // One own place is on https, the other on plain http with a port; the table below needs both
  // kinds.
  H5_CONFIG.user.baseURL = 'https://h5.own.test/pages';
  API_CONFIG.user.baseURL = 'http://desk.test:81';
  getRoleStorage('user').setSession({ token: 'secret' });
});

/** Gives the view as it was drawn last. */
function show(props: AppWebViewProps): () => View {
  render(<AppWebView {...props} />, { wrapper: RoleProvider });
  // A function and not the props themselves, since each new render records another set.
  return () => mockViews[mockViews.length - 1];
}

/** What a phone's page at this address knows after the script. */
function runInPage(script: string, url: string) {
  // The script sees a bare event target as its window and a parsed URL as its location. eval
  // yields the script's last value, the closing "true".
  const page = Object.assign(new EventTarget(), { __HYYT_APP__: undefined });
  const events: unknown[] = [];
  page.addEventListener('HYYT_APP_READY', (event) => events.push((event as CustomEvent).detail));
  expect(
    new Function('window', 'location', `return eval(${JSON.stringify(script)})`)(
      page,
      new URL(url),
    ),
  ).toBe(true);
  // The event fires exactly once where the context was set, and not at all elsewhere.
  expect(events).toEqual(page.__HYYT_APP__ ? [page.__HYYT_APP__] : []);
  return page.__HYYT_APP__;
}

// Parsing lowers the case and drops port 443, but 8443 stays part of the host and so makes it
// another one. Subdomains need a dot before the own host, which "myh5" lacks, and what stands
// before an @ is only a user name. The token also depends on the protocol: https will do for
// desk.test although it is set up with http, while http will not do for h5.own.test.
test.each([
  // address, on an own host, gets the token
  ['https://h5.own.test/a?b=1#c', true, true],
  ['https://H5.OWN.TEST:443/', true, true],
  ['https://a.b.h5.own.test/', true, true],
  ['http://desk.test:81/', true, true],
  ['https://desk.test:81/', true, true],
  ['http://h5.own.test/', true, false],
  ['https://h5.own.test:8443/', false, false],
  ['https://own.test/', false, false],
  ['https://myh5.own.test/', false, false],
  ['https://h5.own.test@foreign.test/', false, false],
  ['https://h5.own.test.foreign.test/', false, false],
  ['https://foreign.test/h5.own.test/?https://h5.own.test/', false, false],
])('%s: own %s, token %s', async (uri, isOwn, getsToken) => {
  expect(isInternalWebViewUri(uri, 'user')).toBe(isOwn);

  const view = show({ uri, requestHeaders: { Pragma: 'no-cache' } });
  const context = {
    role: 'user',
    accessToken: 'secret',
    platform: 'android',
    appVersion: APP_VERSION,
  };
  const { headers, greeting, onMessage } = view();
  expect(headers).toEqual({
    Pragma: 'no-cache',
    ...(getsToken && { 'X-App-Role': 'user', Authorization: 'Bearer secret' }),
  });
  expect(greeting?.detail).toEqual(getsToken ? context : undefined);

  // A view that began on an own page: the server may have sent it on to this one.
  const ownView = show({ uri: 'https://h5.own.test/' });
  const { script } = ownView().greeting as PageNotice;
  expect(runInPage(script, uri)).toEqual(getsToken ? context : undefined);

  mockTell.mockClear();
  const question = '{"channel":"HYYT","action":"getAppContext","requestId":1}';
  // First a view that began on an own page is asked from the address under test, then the other
  // way round. The token goes out only if both the start and the sender may have it; otherwise the
  // answer is the role alone.
  await act(async () => ownView().onMessage(question, uri));
  await act(async () => onMessage(question, 'https://h5.own.test/'));
  const payloads = mockTell.mock.calls.map(([{ detail }]) => detail.payload);
  expect(payloads).toEqual([
    getsToken ? context : { role: 'user' },
    getsToken ? context : { role: 'user' },
  ]);
});

test('without a login an own page learns the role alone', () => {
  getRoleStorage('user').clearSession();
  const { headers, greeting } = show({ uri: 'https://h5.own.test/' })();
  expect(headers).toEqual({ 'X-App-Role': 'user' });
  expect(greeting?.detail).toMatchObject({ role: 'user', accessToken: null });
});

test('a failed page can be loaded anew, whatever the old view still tells', () => {
  const onHttpError = jest.fn();
  const view = show({ uri: 'https://h5.own.test/', onHttpError });
  const { onHttpError: fail, onLoadStart } = view();
  // Both calls come in one act: a load start that arrives after the failure must not take the
  // error away.
  act(() => {
    fail(404);
    onLoadStart();
  });
  expect(onHttpError).toHaveBeenCalledWith(404);
  expect(screen.queryByTitle('网页')).toBeNull();
  expect(screen.getByText('页面加载失败')).toBeTruthy();

  // The token changes before the retry, which shows that the new view reads the session again.
  getRoleStorage('user').setSession({ token: 'renewed' });
  fireEvent.click(screen.getByText('点击重试'));
  expect(screen.getByTitle('网页')).toBeTruthy();
  expect(view().headers).toMatchObject({ Authorization: 'Bearer renewed' });
});

test('an own page leads to own hosts alone', () => {
  const view = show({ uri: 'https://h5.own.test/' });
  expect(view().onNavigate('https://foreign.test/')).toBe(false);
  // The host of the API counts as own just like that of the pages.
  expect(view().onNavigate('http://desk.test:81/')).toBe(true);
});

test('a page without a title is called by its host once it is there or has failed', () => {
  const bar = () => screen.getByRole('heading').textContent;
  render(
    <SafeArea>
      <WebViewScreen uri="https://a.test/1" />
    </SafeArea>,
    { wrapper: RoleProvider },
  );
  const view = mockViews[0];
  expect(bar()).toBe('加载中…');
  act(() => view.onLoadEnd());
  expect(bar()).toBe('a.test');

  // An empty title does not wipe out an earlier one while the page stays on a.test.
  act(() => view.onNavigationStateChange({ url: 'https://a.test/2', title: '首页' }));
  act(() => view.onNavigationStateChange({ url: 'https://a.test/3', title: '' }));
  expect(bar()).toBe('首页');
  // A new load drops the old title, so the failure that follows falls back to the new host.
  act(() => {
    view.onLoadStart();
    view.onNavigationStateChange({ url: 'https://b.test/', title: '' });
  });
  expect(bar()).toBe('加载中…');
  act(() => view.onError());
  expect(bar()).toBe('b.test');
});

test('an address that is none of the web never reaches the view', () => {
  show({ uri: 'javascript:alert(1)' });
  expect(screen.getByText('页面加载失败')).toBeTruthy();
  // No props were recorded, so the view was not even drawn.
  expect(mockViews).toEqual([]);
});
