import { useEffect, useState } from 'react';

/** Counts down to 0. By the clock: a phone's timers stand still while another app is in front. */
export function useSecondsLeft(start = 0) {
  const [now, setNow] = useState(Date.now);
  const [end, setEnd] = useState(now + start * 1000);
  const seconds = Math.max(0, Math.round((end - now) / 1000));

  useEffect(() => {
    if (now >= end) return;
    const timer = setTimeout(() => setNow(Date.now()), (end - now) % 1000 || 1000);
    return () => clearTimeout(timer);
  }, [now, end]);

  function setSeconds(newSeconds: number) {
    const time = Date.now();
    setNow(time);
    setEnd(time + newSeconds * 1000);
  }

  return [seconds, setSeconds] as const;
}
