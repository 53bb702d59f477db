export { ForeignPage } from './foreign-page';
export { WebPage } from './web-page';
export type { PageNotice, PageState, WebPageHandle, WebViewSettings } from './web-page-props';
