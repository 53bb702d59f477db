import type { ViewStyle } from 'react-native';

/** Lists draw on without delay here. */
export function hastenListUpdates() {}

/** A phone tells a list by itself where its rows stand. */
export const ListCell = undefined;

/** A phone lays a covered list out like any other. */
export const keepsPlaceCovered: boolean = true;

/** A phone scrolls no list by itself when its rows change. */
export const followsRows: ViewStyle = {};
