import { getTopLayer, subscribeToToasts } from '@/ui/toast/toast-display';

/** Completes once no window has been in the way, for as long as it takes to look at the page. */
export async function waitForCalm(lookingMs: number): Promise<void> {
  do {
    await waitForLastWindow();
    await new Promise((done) => setTimeout(done, lookingMs));
  } while (isWindowOpen());
}

/** Every window over the page has its own layer for toasts. */
export const isWindowOpen = () => getTopLayer() !== undefined;

function waitForLastWindow(): Promise<void> {
  return new Promise((done) => {
    const check = () => {
      if (isWindowOpen()) return;
      stop();
      done();
    };
    const stop = subscribeToToasts(check);
    check();
  });
}
