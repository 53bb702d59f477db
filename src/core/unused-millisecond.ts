let last = 0;

/** The current time in milliseconds, or the next value that this process has not taken yet. */
export function takeUnusedMillisecond(): number {
  last = Math.max(Date.now(), last + 1);
  return last;
}
