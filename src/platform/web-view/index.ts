export { HtmlPage } from './html-page';
export { WebPage } from './web-page';
export type { PageNotice, PageState, WebPageHandle, WebViewSettings } from './web-page-props';
