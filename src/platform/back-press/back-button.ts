/** Who takes a press of the browser's back button, the last one first. */
const takers = new Set<{ onPress: () => void }>();

/**
 * The place of the browser in the history of this start, and the one where the app wants it to be.
 * Each page's entry carries its own: a reload keeps it, and a typed address begins anew.
 */
let place = 0;
let wantedPlace = 0;

/** What has led away from the wanted place. The app returns there, and only then heeds the press. */
let press: 'back' | 'forward' | undefined;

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

/** The browser still knows the page before when a reload has made the router forget it. */
export function goBackInBrowser(): boolean {
  // Before a typed address stands another start of the app: going there would end this one with its toasts.
  if (place === 0) return false;
  window.history.go(-1);
  return true;
}

/** Must come before the router, which else hears of the presses that are taken. */
export function watchBackButton() {
  const { history } = window;
  const pushState = history.pushState.bind(history);
  const replaceState = history.replaceState.bind(history);
  const go = history.go.bind(history);
  place = wantedPlace = readPlace(history.state);

  history.pushState = (state, title, url) => {
    pushState({ ...state, place: place + 1 }, title, url);
    place += 1;
    wantedPlace = place;
    press = undefined;
  };
  history.replaceState = (state, title, url) => {
    replaceState({ ...state, place }, title, url);
    // The router does so after each step, also after one that has led nowhere.
    if (!press) wantedPlace = place;
  };
  // With this the app takes its own steps. Only a press leads to a place that it doesn't want.
  history.go = (pages = 0) => {
    wantedPlace = place + pages;
    go(pages);
  };
  window.addEventListener('popstate', heedStep);
}

function heedStep(event: PopStateEvent) {
  place = readPlace(event.state);
  const isTaken = takers.size > 0 || event.timeStamp - lastTaken < DOUBLE_PRESS_MS;
  if (!press && isTaken && place !== wantedPlace) press = place < wantedPlace ? 'back' : 'forward';
  if (!press) {
    wantedPlace = place;
    return;
  }
  event.stopImmediatePropagation();
  if (place !== wantedPlace) {
    window.history.go(wantedPlace - place);
    return;
  }
  const taker = press === 'back' ? [...takers].at(-1) : undefined;
  press = undefined;
  if (!taker) return;
  lastTaken = event.timeStamp;
  taker.onPress();
}

const readPlace = (state: { place?: number } | null) => state?.place ?? 0;
