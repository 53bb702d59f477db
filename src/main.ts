/*
 * Hands `startApp` the functions `getStartRoute` and `loadHome` without calling them itself.
 */
import { getStartRoute, loadHome } from '@/features/app-shell/start-route';
import { startApp } from '@/platform/app-start';

startApp(getStartRoute, loadHome);
