export { ForeignPage } from './framed-foreign-page';
export { WebPage } from './framed-web-page';
export type { PageNotice, PageState, WebPageHandle, WebViewSettings } from './web-page-props';
