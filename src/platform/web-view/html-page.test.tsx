/*
 * Asks a phone's page where it may lead. The mocked view only keeps the props it gets, so the test
 * can call the load question itself and compare both its answer and what `onLink` was told.
 */
import { render } from '@testing-library/react';
import type { WebViewProps } from 'react-native-webview';
import { HtmlPage } from './html-page';

/**
 * Jest lifts the mock above the imports, and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
let mockView: WebViewProps;

jest.mock('react-native-webview', () => ({
  WebView(props: WebViewProps) {
    mockView = props;
    return null;
  },
}));

type Request = Parameters<NonNullable<WebViewProps['onShouldStartLoadWithRequest']>>[0];

// Only a plain `false` counts as a frame within the page; `undefined` is treated like the top
// frame.
test.each([
  ['about:blank', true, true, []],
  ['https://video.test/', false, true, []],
  ['https://news.test/', true, false, ['https://news.test/']],
  ['https://news.test/', undefined, false, ['https://news.test/']],
  ['data:text/html,x', true, false, []],
  ['market://details', true, false, []],
])(
  'a phone’s page that tells its links goes to %s (top frame: %s): %s',
  (url, isTopFrame, isLed, links) => {
    const onLink = jest.fn();
    render(<HtmlPage html="<head>" onLink={onLink} onMessage={() => {}} script="" />);
    const request = { url, isTopFrame } as Request;
    expect(mockView.onShouldStartLoadWithRequest?.(request)).toBe(isLed);
    expect(onLink.mock.calls.flat()).toEqual(links);
  },
);
