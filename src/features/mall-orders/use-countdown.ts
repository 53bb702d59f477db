import { useSecondsUntil } from '@/hooks/use-seconds-until';
import { readServerTime, twoDigits } from '@/ui/formats';

/** The time left until the server's date and time, or the beginning of its day: hours, minutes, seconds. */
export function useCountdown(deadline?: string): string {
  const seconds = useSecondsUntil(toTime(deadline));
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60]
    .map(twoDigits)
    .join(':');
}

function toTime(deadline = ''): number {
  const time = deadline.trim().includes(' ') ? deadline : `${deadline} 00:00:00`;
  return readServerTime(time) || 0;
}
