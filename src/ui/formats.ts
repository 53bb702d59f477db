/** An amount of fen as yuan with two decimals, without a currency sign. */
export function formatPrice(fen: number): string {
  return (fen / 100).toFixed(2);
}

/** The same without decimals where there is nothing to say with them. */
export const fenToDisplayYuan = (fen: number) =>
  fen % 100 === 0 ? String(fen / 100) : formatPrice(fen);

/** For cards and totals, from fen. */
export function formatAmountYuan(fen: number | null | undefined): string {
  return fen == null ? '-' : `¥${formatPrice(fen)}`;
}

/** For tables, from fen. */
export function formatAmountPlainYuan(fen: number | null | undefined): string {
  return fen == null ? '-' : `${fenToDisplayYuan(fen)}元`;
}

export function formatDistance(km: number): string {
  return km < 1 ? `${Math.round(km * 1000)}m` : `${km.toFixed(1)}km`;
}

/** From ten thousand on in that unit, with one decimal. */
export function fmtCount(count: number): string {
  if (count < 10_000) return String(count);
  // Rounded before the decimal point is set: fractions such as 1.15 are stored as a little less.
  return `${(Math.round(count / 1000) / 10).toFixed(1)}万`;
}

/** From ten thousand on with the letter w, as short videos write it. */
export function formatCount(count: number): string {
  return count < 10_000 ? String(count) : `${(count / 10_000).toFixed(1)}w`;
}

/** The local date and time, to the minute, of seconds or milliseconds since 1970. */
export function formatTime(time: number): string {
  const date = new Date(time < FIRST_MILLISECONDS ? time * 1000 : time);
  const day = [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())];
  return `${day.join('-')} ${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
}

/** As a part of a date or a clock. */
export const twoDigits = (part: number) => String(part).padStart(2, '0');

/** Minutes and seconds. */
export const formatSeconds = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${twoDigits(seconds % 60)}`;

/** How long ago the server's date and time was; from a week on its day. Any other text gives ''. */
export function formatTimeAgo(text: string): string {
  const time = readServerTime(text);
  if (Number.isNaN(time)) return '';
  return formatAge(time, 7) ?? text.trim().split(' ')[0];
}

/** The server's date and time in milliseconds since 1970; any other text gives `NaN`. */
export function readServerTime(text: string): number {
  const [day, clock] = text.trim().split(' ');
  return Date.parse(`${day}T${clock}${SERVER_ZONE}`);
}

/** How long ago it was, unless that is so many days or more. `gap` stands behind the number. */
export function formatAge(time: number, limit: number, gap = ''): string | undefined {
  const minutes = Math.floor((Date.now() - time) / 60_000);
  if (minutes < 1) return '刚刚';
  if (minutes < 60) return `${minutes}${gap}分钟前`;
  const hours = Math.floor(minutes / 60);
  if (hours < 24) return `${hours}${gap}小时前`;
  const days = Math.floor(hours / 24);
  return days < limit ? `${days}${gap}天前` : undefined;
}

/** What screen readers say one after the other. */
export const joinSpoken = (...texts: (string | false | undefined)[]) =>
  texts.filter(Boolean).join('，');

/** A code for screen readers, which read digits that stand together as one large number. */
export const spellOut = (code: string) => [...code].join(' ');

/** The server writes Chinese time, and not everybody reads it in China. */
const SERVER_ZONE = '+08:00';

/** Less counts as seconds. */
const FIRST_MILLISECONDS = 1_000_000_000_000;
