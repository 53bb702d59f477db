/** Who takes a press of the browser's back button, the last one first. */
const takers = new Set<{ onPress: () => void }>();

/** The page that a press has led away from. The app returns there, and only then heeds the press. */
let leftPage: { index: number; byBackButton: boolean } | undefined;

/** The second press of a double press must not leave the page beneath what the first one has closed. */
const DOUBLE_PRESS_MS = 300;
let lastTaken = -DOUBLE_PRESS_MS;

export function takeBackPress(onPress: () => void): () => void {
  const taker = { onPress };
  takers.add(taker);
  return () => {
    takers.delete(taker);
  };
}

/** Must come before the router, which else hears of the presses that are taken. */
export function watchBackButton() {
  // Browsers without this interface leave the page, whatever is open.
  window.navigation?.addEventListener('navigate', notePress);
  window.addEventListener('popstate', heedPress);
  // The browser may keep a page that was left for another start of the app, and show it again as it was.
  window.addEventListener('pagehide', () => {
    leftPage = undefined;
  });
}

function notePress({ navigationType, userInitiated, destination, timeStamp }: NavigateEvent) {
  if (navigationType !== 'traverse') leftPage = undefined;
  // The app's own steps pass.
  else if (userInitiated && (takers.size > 0 || timeStamp - lastTaken < DOUBLE_PRESS_MS)) {
    const index = getPageIndex();
    leftPage ??= { index, byBackButton: destination.index < index };
  }
}

function heedPress(event: PopStateEvent) {
  if (!leftPage) return;
  event.stopImmediatePropagation();
  const steps = leftPage.index - getPageIndex();
  if (steps !== 0) {
    window.history.go(steps);
    return;
  }
  const taker = leftPage.byBackButton ? [...takers].at(-1) : undefined;
  leftPage = undefined;
  if (!taker) return;
  lastTaken = event.timeStamp;
  taker.onPress();
}

const getPageIndex = () => window.navigation.currentEntry?.index ?? 0;
