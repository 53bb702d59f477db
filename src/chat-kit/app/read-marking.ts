import { StoreName, TUIStore } from '@/platform/im';

/** The screen that set it last. */
let holder: object | undefined;

/** Whether the open conversation counts as read while it grows. */
export function setReadMarking(screen: object, isOn: boolean) {
  holder = screen;
  TUIStore.update(StoreName.APP, 'enableAutoMessageRead', isOn);
}

/** For a screen that is left. The next one may have come to the front before, and then keeps its own. */
export function endReadMarking(screen: object) {
  if (holder === screen) setReadMarking(screen, false);
}
