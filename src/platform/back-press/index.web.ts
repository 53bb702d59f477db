export { goBackInBrowser, takeBackPress } from './back-button';
