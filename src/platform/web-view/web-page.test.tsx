/*
 * Checks how a phone's page of the web hands over messages, loads its source, answers where it may
 * be led and cleans its titles. The native view is mocked: it draws nothing, keeps its latest
 * props for the tests to call as the platform would, and records the scripts injected into it.
 */
import { render } from '@testing-library/react';
import { createRef } from 'react';
import { Platform } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { WebPage } from './web-page';
import type { WebPageHandle, WebPageProps } from './web-page-props';

const mockInject = jest.fn();
let mockView: WebViewProps;

jest.mock('react-native-webview', () => ({
  WebView({ ref, ...props }: WebViewProps & { ref: { current: unknown } }) {
    // The component passes its own ref to the view, so `tell` ends up in this mock.
    ref.current = { injectJavaScript: mockInject };
    mockView = props;
    return null;
  },
}));

const ref = createRef<WebPageHandle>();
/**
 * Refuses every foreign address, so a `true` for one shows that the view went there without
 * asking.
 */
const onNavigate = jest.fn((url: string) => url.startsWith('https://own.test'));
const ignore = () => {};

const props: WebPageProps = {
  ref,
  uri: 'https://own.test/',
  headers: { Authorization: 'Bearer 1' },
  isOwnPage: () => true,
  onNavigate,
  onMessage: ignore,
  onLoadStart: ignore,
  onLoadProgress: ignore,
  onLoadEnd: ignore,
  onError: ignore,
  onHttpError: ignore,
  onNavigationStateChange: ignore,
};

test('an answer runs only where it was asked for', () => {
  render(<WebPage {...props} />);
  ref.current?.tell({ script: 'answers.push(1);', event: '', detail: null }, 'https://own.test');
  const [[script]] = mockInject.mock.calls;
  const run = (origin: string) => {
    const answers: number[] = [];
    // The injected text reads `location` as a free name, so a parameter of that name can play the
    // page's origin.
    new Function('location', 'answers', script)({ origin }, answers);
    return answers;
  };
  expect(run('https://own.test')).toEqual([1]);
  expect(run('https://foreign.test')).toEqual([]);
});

test('a renewed token does not load the page anew', () => {
  const { rerender } = render(<WebPage {...props} />);
  const { source } = mockView;
  expect(source).toEqual({ uri: props.uri, headers: props.headers });
  rerender(<WebPage {...props} headers={{ Authorization: 'Bearer 2' }} />);
  // `toBe` asks for the same object: an equal but new one could already make the view load again.
  expect(mockView.source).toBe(source);
});

const starts = (url: string, isTopFrame?: boolean, navigationType?: string) =>
  mockView.onShouldStartLoadWithRequest?.({ url, isTopFrame, navigationType } as never);

test.each([
  ['ios', 'onLoadEnd'],
  ['android', 'onLoadStart'],
] as const)('on %s the server sends the view anywhere until %s', (os, event) => {
  jest.replaceProperty(Platform, 'OS', os);
  render(<WebPage {...props} />);
  // On iOS a start comes before the page does, so it must not yet close the way for redirects.
  if (os === 'ios') mockView.onLoadStart?.({} as never);
  expect(starts('https://foreign.test/')).toBe(true);
  // A click is no redirect, so even before the first page `onNavigate` decides.
  expect(starts('https://foreign.test/', true, 'click')).toBe(false);
  expect(starts('weixin://pay')).toBe(false);
  expect(onNavigate).toHaveBeenLastCalledWith('weixin://pay');
  mockView[event]?.({} as never);
  expect(starts('https://foreign.test/')).toBe(false);
});

test('frames within a page show what they want, but hand nothing over unasked', () => {
  render(<WebPage {...props} />);
  mockView.onLoadEnd?.({} as never);
  expect(starts('https://foreign.test/', false)).toBe(true);
  expect(starts('https://foreign.test/', true)).toBe(false);
  // Without the flag the address counts as the top frame's, as only `false` marks a frame within.
  expect(starts('https://foreign.test/')).toBe(false);
  expect(starts('tel:10086', false)).toBe(false);
  expect(onNavigate).toHaveBeenLastCalledWith('tel:10086');
});

// Only hosts are compared: "own.test/科" gives "own.test", like the address, and is dropped, while
// "首页" has no slash and stays whole.
test.each([
  ['首页', '首页'],
  ['own.test/科', ''],
])('the title %s of a page counts as "%s"', (title, told) => {
  const onNavigationStateChange = jest.fn();
  render(<WebPage {...props} onNavigationStateChange={onNavigationStateChange} />);
  const url = 'https://own.test/%E7%A7%91';
  mockView.onNavigationStateChange?.({ url, title } as never);
  expect(onNavigationStateChange).toHaveBeenCalledWith({ url, title: told });
});
