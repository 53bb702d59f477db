import { formatTimeAgo } from '@/ui/formats';

/** How long ago the server's date and time was. Any other text stays as it is. */
export function formatTime(text: string): string {
  return formatTimeAgo(text) || text;
}
