import { InteractionManager } from 'react-native';

export { ListCell } from './list-cell';

/**
 * Lists draw their next rows when the page is idle, and Chromium calls no page idle for two seconds
 * after a touch: a fast scroll would run into an end that isn't one. With any deadline, timers serve.
 */
export function hastenListUpdates() {
  InteractionManager.setDeadline(16);
}

/** The browser keeps what shows in its place while rows come or go before it, but only where it lays them out. */
export const keepsPlaceCovered: boolean = false;
