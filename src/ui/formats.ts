/** An amount of fen as yuan with two decimals, without a currency sign. */
export function formatPrice(fen: number): string {
  return (fen / 100).toFixed(2);
}

export function formatDistance(km: number): string {
  return km < 1 ? `${Math.round(km * 1000)}m` : `${km.toFixed(1)}km`;
}

/** The local date and time, to the minute, of seconds or milliseconds since 1970. */
export function formatTime(time: number): string {
  const date = new Date(time < FIRST_MILLISECONDS ? time * 1000 : time);
  const twoDigits = (part: number) => String(part).padStart(2, '0');
  const day = [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())];
  return `${day.join('-')} ${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
}

/** Less counts as seconds. */
const FIRST_MILLISECONDS = 1_000_000_000_000;
