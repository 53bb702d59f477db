const LONGEST_DELAY_MS = 1000;

/** What another window has stored by now can be read here when this completes. */
export function otherWindowsWritten(): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, LONGEST_DELAY_MS));
}
