/**
 * Whether somebody has just pressed in a page's frame. The press that opened the page counts for some
 * seconds too, but a press in a frame moves the focus there.
 */
export const isPagePressed = () =>
  navigator.userActivation.isActive && document.activeElement instanceof HTMLIFrameElement;
