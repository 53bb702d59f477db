import { formatTime as formatMinute } from '@/ui/formats';

/** How long ago the server's date and time was; from a week on its day. */
export function formatTime(text = ''): string {
  const time = Date.parse(text.trim().replace(' ', 'T'));
  if (Number.isNaN(time)) return text;
  const minutes = Math.floor((Date.now() - time) / 60_000);
  if (minutes < 1) return '刚刚';
  if (minutes < 60) return `${minutes}分钟前`;
  const hours = Math.floor(minutes / 60);
  if (hours < 24) return `${hours}小时前`;
  const days = Math.floor(hours / 24);
  return days < 7 ? `${days}天前` : formatMinute(time).slice(0, 10);
}
