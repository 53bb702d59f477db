export { HtmlPage } from './framed-html-page';
export { WebPage } from './framed-web-page';
export type { PageNotice, PageState, WebPageHandle, WebViewSettings } from './web-page-props';
