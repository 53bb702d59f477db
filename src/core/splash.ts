let over = false;
let tellEnd = () => {};
const end = new Promise<void>((resolve) => {
  tellEnd = resolve;
});

/** Stays true when the browser's back button makes the root view anew. */
export const isSplashOver = () => over;

/** For what opens by itself: a window would lie above the splash. */
export const waitForSplashEnd = () => end;

export function endSplash() {
  over = true;
  tellEnd();
}
