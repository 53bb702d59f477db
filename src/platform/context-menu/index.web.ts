/** For a `Pressable`: heeds the keyboard's menu key and the mouse's second button. */
export const onContextMenu = (open: () => void) => ({
  onContextMenu(event: Event) {
    event.preventDefault();
    open();
  },
});
