import { limitTextGrowth } from './limit-text-growth';

/** Phones start at the address that the system gives; the router's first screen leads on. */
export function startApp(_getStartPath: () => string, _loadFirst: () => unknown) {
  limitTextGrowth();
  require('expo-router/entry');
}
