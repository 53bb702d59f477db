/** A phone shows the app once, so the store is enough for it. */
export const windowMemory: Storage | undefined = undefined;
