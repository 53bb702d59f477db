import type { Ref } from 'react';
import type { WebViewProps } from 'react-native-webview';

/**
 * What the app tells a page by an event of the page's window. Phones run the script, which fires it.
 * No browser runs scripts in a page of another site: there a small script of the page's own does it.
 */
export interface PageNotice {
  script: string;
  event: string;
  detail: unknown;
}

export interface WebPageHandle {
  /** Reaches the page that shows now, and only if it is of this origin. */
  tell(notice: PageNotice, origin: string): void;
}

export interface PageState {
  url: string;
  title: string;
}

interface OwnProps {
  ref?: Ref<WebPageHandle>;
  /** Read once, like the headers: a new page needs a new view. */
  uri: string;
  /** For the first request alone. */
  headers?: Record<string, string>;
  /** Told to each of the app's own pages at its start. */
  greeting?: PageNotice;
  /** Only the browser asks: on phones the greeting's script checks itself where it runs. */
  isOwnPage(url: string): boolean;
  /** Gives camera and microphone to the page that shows, and to none within it. */
  mayFilm?: boolean;
  /** The page leads elsewhere. Tells whether the view is to follow. */
  onNavigate(url: string): boolean;
  /** The address is that of the frame that sent the text, and may be its origin alone. */
  onMessage(text: string, pageUrl: string): void;
  onLoadStart(): void;
  /** From 0 to 1. */
  onLoadProgress(progress: number): void;
  onLoadEnd(): void;
  onError(): void;
  onHttpError(status: number): void;
  onNavigationStateChange(state: PageState): void;
}

/** Settings of the phones' web view. The browser has none of them. */
export type WebViewSettings = Omit<WebViewProps, keyof OwnProps | 'source' | 'children'>;

export type WebPageProps = OwnProps & WebViewSettings;
