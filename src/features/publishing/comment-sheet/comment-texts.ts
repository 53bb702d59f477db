import { formatAge, readServerTime } from '@/ui/formats';

/** From a month on the day; a text that is no date stays as it is. */
export function formatCommentTime(text: string): string {
  const time = readServerTime(text);
  if (Number.isNaN(time)) return text;
  return formatAge(time, 30, ' ') ?? text.trim().slice(0, 10);
}

export const formatCommentLocation = (text = '') => text.trim() || '未知';
