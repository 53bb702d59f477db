import { twoDigits } from '@/ui/formats';

/**
 * A day is a text like 2027-03-09 and a month one like 2027-03, both of the device's own calendar.
 * Their text order is that of time. They are never parsed as a date text, which would be a moment in
 * Greenwich and another day elsewhere.
 */
export function toDay(date: Date): string {
  return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
}

export const getMonthOf = (day: string) => day.slice(0, 7);

export function addMonths(month: string, count: number): string {
  const [year, number] = toNumbers(month);
  return getMonthOf(toDay(new Date(year, number - 1 + count, 1)));
}

/** Six weeks from Monday, as many as the longest month touches; `null` stands for other months' days. */
export function getWeeks(month: string): (string | null)[][] {
  const [year, number] = toNumbers(month);
  const daysBefore = (new Date(year, number - 1, 1).getDay() + 6) % 7;
  const length = new Date(year, number, 0).getDate();
  return Array.from({ length: 6 }, (_week, week) =>
    Array.from({ length: 7 }, (_day, weekday) => {
      const date = week * 7 + weekday - daysBefore + 1;
      return date >= 1 && date <= length ? `${month}-${twoDigits(date)}` : null;
    }),
  );
}

/** 2027年3月 */
export function nameMonth(month: string): string {
  const [year, number] = toNumbers(month);
  return `${year}年${number}月`;
}

/** 2027年3月9日 星期二 */
export function nameDay(day: string): string {
  const [year, month, date] = toNumbers(day);
  const weekday = new Date(year, month - 1, date).getDay();
  return `${year}年${month}月${date}日 星期${'日一二三四五六'[weekday]}`;
}

const toNumbers = (text: string) => text.split('-').map(Number);
