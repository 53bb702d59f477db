export { HtmlPage } from './framed-html-page';
export { isPagePressed } from './framed-page-press';
export { WebPage } from './framed-web-page';
export type { PageNotice, PageState, WebPageHandle, WebViewSettings } from './web-page-props';
