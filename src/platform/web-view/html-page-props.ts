export interface HtmlPageProps {
  /** A whole document with a head. */
  html: string;
  /** Runs in the page once its text is there, and answers by `ReactNativeWebView.postMessage(text)`. */
  script: string;
  onMessage(text: string): void;
  /**
   * Where a pressed link of the web leads. With it the page itself is led nowhere, and no script of its
   * own runs.
   */
  onLink?(url: string): void;
}
