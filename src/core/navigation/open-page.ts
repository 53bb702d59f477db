import { router } from 'expo-router';
import type { Page } from './route-params';

/** Puts the page on top of the one that shows. */
export function openPage(page: Page) {
  router.push(page);
}

/** Puts the page in the place of the one that shows. */
export function replacePage(page: Page) {
  router.replace(page);
}
