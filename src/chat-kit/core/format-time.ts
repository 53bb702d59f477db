/** `time` in milliseconds; not a number where there is nothing to date. */
export function formatTime(time: number, _kind: 'CONV' | 'MSG' | 'TIMELINE', _hours?: 24): string {
  return Number.isFinite(time) ? '' : '';
}
