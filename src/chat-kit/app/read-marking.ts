import { AppState } from 'react-native';
import { StoreName, TUIStore } from '@/platform/im';

/** The screen that set it last. */
let holder: object | undefined;
let isWanted = false;

AppState.addEventListener('change', showMarking);

/** Whether the open conversation counts as read while it grows. Nobody reads it in the background. */
export function setReadMarking(screen: object, isOn: boolean) {
  holder = screen;
  isWanted = isOn;
  showMarking();
}

/** For a screen that is left. The next one may have come to the front before, and then keeps its own. */
export function endReadMarking(screen: object) {
  if (holder === screen) setReadMarking(screen, false);
}

function showMarking() {
  const isInFront = AppState.currentState !== 'background';
  TUIStore.update(StoreName.APP, 'enableAutoMessageRead', isWanted && isInFront);
}
