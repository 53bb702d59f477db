const TICK_MS = 8;

/** A light tick under the finger, where the phone has one. */
export function hapticTick(): void {
  // Before the first tap on the page, browsers refuse it with an error in the console.
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(TICK_MS);
}
