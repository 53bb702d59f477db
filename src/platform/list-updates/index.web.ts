import { InteractionManager, type ViewStyle } from 'react-native';

export { ListCell } from './list-cell';

/**
 * Lists draw their next rows when the page is idle, and Chromium calls no page idle for two seconds
 * after a touch: a fast scroll would run into an end that isn't one. With any deadline, timers serve.
 */
export function hastenListUpdates() {
  InteractionManager.setDeadline(16);
}

/**
 * While rows come or go before what shows, the browser keeps that in its place, but only on screens
 * that it lays out.
 */
export const keepsPlaceCovered: boolean = false;

/** For what stands below rows that change: the browser would keep it in its place, and scroll the list. */
export const followsRows = { overflowAnchor: 'none' } as ViewStyle;
