/** Lists draw on without delay here. */
export function hastenListUpdates() {}
