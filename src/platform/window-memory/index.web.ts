/** What this window keeps for itself, also over a reload. A duplicated tab starts with a copy. */
export const windowMemory: Storage | undefined = window.sessionStorage;
