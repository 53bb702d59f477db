import { useEffect, useRef } from 'react';
import { followChanges, type Subject } from '@/core/changes';
import { useScreenAround } from '@/core/navigation/screen-around';
import { onForeground } from '@/platform/foreground';
import { onNetworkReturn } from '@/platform/network-return';
import { useNewest } from './use-newest';

/** Others change these too, so whoever comes back to them finds them old. */
const SHARED: readonly Subject[] = ['orders'];

/** Doubles with every failure. */
const FIRST_RETRY_MS = 5000;

/**
 * Loads again what shows something of the subject whenever that has changed: at once in front, and a
 * covered screen when it comes back, what others change too also before. `load` completes with `false` when it failed, and is tried again.
 */
export function useCatchUp(about: Subject | undefined, load: () => Promise<boolean>) {
  const screen = useScreenAround();
  const newestLoad = useNewest(load);
  const isOld = useRef(false);

  useEffect(() => {
    if (!about) return;
    const isShared = SHARED.includes(about);
    let running: Promise<unknown> | undefined;
    let retryMs = FIRST_RETRY_MS;
    let retry: ReturnType<typeof setTimeout>;

    async function loadWhileOld() {
      clearTimeout(retry);
      while (isOld.current) {
        isOld.current = false;
        if (await newestLoad.current()) {
          retryMs = FIRST_RETRY_MS;
        } else {
          isOld.current = true;
          retry = setTimeout(catchUp, retryMs);
          retryMs *= 2;
          return;
        }
      }
    }

    const isBehind = () => screen?.isFocused() === false;

    function start() {
      running ??= loadWhileOld().finally(() => {
        running = undefined;
        isOld.current ||= isShared && isBehind();
      });
      return running;
    }

    function catchUp() {
      isOld.current = true;
      return isBehind() ? undefined : start();
    }

    /** Nobody is to come back to a button for what is over, but nobody waits for a covered screen. */
    function heedChange() {
      const shown = catchUp();
      if (isShared && !shown) start();
      return shown;
    }

    /** On phones this comes with the foreground, whose load runs already then. */
    function heedNetwork() {
      retryMs = FIRST_RETRY_MS;
      if (isOld.current || (isShared && !running)) catchUp();
    }

    const stops = [
      followChanges(about, heedChange),
      screen?.addListener('focus', () => isOld.current && catchUp()),
      screen?.addListener('blur', () => {
        isOld.current ||= isShared;
      }),
      isShared && onForeground(catchUp),
      onNetworkReturn(heedNetwork),
    ];
    return () => {
      clearTimeout(retry);
      for (const stop of stops) if (stop) stop();
    };
  }, [about, screen]);
}
