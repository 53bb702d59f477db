import { useSecondsUntil } from '@/hooks/use-seconds-until';
import { readServerTime, twoDigits } from '@/ui/formats';

/** The time left to pay, to stand in a text. It alone is drawn anew each second. */
export const CountdownText = ({ deadline }: { deadline: string }) => useCountdown(deadline);

/** Hours, minutes and seconds until the server's date and time, or until its day begins. */
function useCountdown(deadline: string): string {
  const time = deadline.trim().includes(' ') ? deadline : `${deadline} 00:00:00`;
  const seconds = useSecondsUntil(readServerTime(time) || 0);
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60]
    .map(twoDigits)
    .join(':');
}
