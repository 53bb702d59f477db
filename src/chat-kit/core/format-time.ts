import { twoDigits } from '@/ui/formats';

/** A row of the conversation list, a bubble, or what parts the days of a conversation. */
type TimeKind = 'CONV' | 'MSG' | 'TIMELINE';

/** `time` in milliseconds; empty where it isn't a number. The clock always has 24 hours. */
export function formatTime(time: number, kind: TimeKind, _hours?: 24): string {
  const date = new Date(time);
  if (Number.isNaN(date.getTime())) return '';
  const clock = `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
  if (kind === 'MSG') return clock;

  const daysAgo = Math.round((startOfDay(Date.now()) - startOfDay(time)) / DAY_MS);
  if (daysAgo === 0) return kind === 'CONV' ? clock : '今天';
  if (daysAgo === 1) return '昨天';
  if (daysAgo > 1 && daysAgo < 7) return `星期${WEEKDAYS[date.getDay()]}`;
  const day = `${date.getMonth() + 1}月${date.getDate()}日`;
  const year = date.getFullYear();
  return year === new Date().getFullYear() ? day : `${year}年${day}`;
}

/** Two times in milliseconds. */
export function isSameDay(a: number, b: number): boolean {
  return startOfDay(a) === startOfDay(b);
}

const WEEKDAYS = '日一二三四五六';
const DAY_MS = 24 * 60 * 60 * 1000;

const startOfDay = (time: number) => new Date(time).setHours(0, 0, 0, 0);
