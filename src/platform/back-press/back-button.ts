/** Who takes a press of the browser's back button, the last one first. */
const takers = new Set<{ onPress: () => void; byEscape: boolean }>();

/** Where the app is in the browser's history, or where it is going. Only a press leads elsewhere. */
let appPlace = 0;

/** The press that has led away. The app returns to its place, and only then heeds it. */
let press: 'back' | 'forward' | undefined;

/** The second press of a double press must not leave the page beneath what the first one has closed. */
const DOUBLE_PRESS_MS = 300;
let lastTaken = -DOUBLE_PRESS_MS;

export function takeBackPress(onPress: () => void, byEscape = false): () => void {
  const taker = { onPress, byEscape };
  takers.add(taker);
  placeDoorstep();
  return () => {
    takers.delete(taker);
  };
}

/** The browser still knows the page before when a reload has made the router forget it. */
export function goBackInBrowser(): boolean {
  // Before a typed address stands another start of the app: going there would end this one with its toasts.
  if (getPlace() <= 0) return false;
  window.history.go(-1);
  return true;
}

/**
 * Must come before the router, which else hears of the presses that are taken, and after
 * `stepOverFrames`, which else hides the app's own steps.
 */
export function watchBackButton() {
  const { history } = window;
  const pushState = history.pushState.bind(history);
  const replaceState = history.replaceState.bind(history);
  const go = history.go.bind(history);
  appPlace = getPlace();

  history.pushState = (state, title, url) => {
    pushState({ place: Math.max(getPlace(), 0) + 1, ...state }, title, url);
    appPlace = getPlace();
    press = undefined;
  };
  history.replaceState = (state, title, url) =>
    replaceState({ ...history.state, ...state }, title, url);
  history.go = (pages = 0) => {
    appPlace = getPlace() + pages;
    go(pages);
  };
  window.addEventListener('popstate', heedStep);
  window.addEventListener('keydown', heedEscape);
  // A form takes the press from its start, when nobody has pressed anything yet.
  window.addEventListener('input', placeDoorstep);
}

/** Each page keeps its place, also over a reload. A typed address counts anew. */
const getPlace = (): number => window.history.state?.place ?? 0;

function heedStep(event: PopStateEvent) {
  const steps = appPlace - getPlace();
  const isTaken = takers.size > 0 || event.timeStamp - lastTaken < DOUBLE_PRESS_MS;
  if (steps !== 0 && isTaken) press ??= steps > 0 ? 'back' : 'forward';
  if (!press) {
    appPlace = getPlace();
    if (appPlace === DOORSTEP) passDoorstep(steps);
    return;
  }
  event.stopImmediatePropagation();
  if (steps !== 0) {
    window.history.go(steps);
    return;
  }
  const taker = press === 'back' ? [...takers].at(-1) : undefined;
  press = undefined;
  if (!taker) return;
  lastTaken = event.timeStamp;
  taker.onPress();
}

/** Within a word that is being composed it takes back only that. Modals heed it themselves. */
function heedEscape({ key, isComposing }: KeyboardEvent) {
  const taker = [...takers].at(-1);
  if (key === 'Escape' && !isComposing && taker?.byEscape) taker.onPress();
}

const DOORSTEP = -1;

/**
 * Before a typed address stands another site, and a press that leads there can't be taken. So its page gets
 * an entry of the history before its own. Whoever hasn't pressed anything yet can leave at once.
 */
function placeDoorstep() {
  const { history, navigator } = window;
  if (takers.size === 0 || history.state?.place >= 0) return;
  if (!navigator.userActivation?.hasBeenActive) return;
  history.replaceState({ place: DOORSTEP }, '');
  history.pushState({ ...history.state, place: 0 }, '');
}

/** A press that nobody takes leads on to the other site. Where there is none, this is the first page again. */
function passDoorstep(steps: number) {
  window.history.replaceState({ place: undefined }, '');
  appPlace = 0;
  if (steps === 1) window.history.back();
}
