export interface HtmlPageProps {
  /** A whole document with a head. */
  html: string;
  /** Runs in the page once its text is there, and answers by `ReactNativeWebView.postMessage(text)`. */
  script: string;
  onMessage(text: string): void;
}
