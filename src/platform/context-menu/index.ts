/** For a `Pressable`. Phones have no such key or button. */
export const onContextMenu = (_open: () => void) => ({});
