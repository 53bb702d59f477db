import { formatAge, readServerTime } from '@/ui/formats';

/** How long ago the server's date and time was, from thirty days on its day. Any other text stays. */
export function formatTime(text: string): string {
  const time = readServerTime(text);
  if (Number.isNaN(time)) return text;
  const [day] = text.trim().split(' ');
  return formatAge(time, 30) ?? day.split('-').map(Number).join('/');
}
