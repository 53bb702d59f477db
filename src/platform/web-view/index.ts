export { HtmlPage } from './html-page';
export { isPagePressed } from './page-press';
export { WebPage } from './web-page';
export type { PageNotice, PageState, WebPageHandle, WebViewSettings } from './web-page-props';
