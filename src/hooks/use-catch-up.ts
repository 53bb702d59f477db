import { useEffect, useRef } from 'react';
import { followChanges, type Subject } from '@/core/changes';
import { useScreenAround } from '@/core/navigation/screen-around';
import { getCurrentRole } from '@/core/storage';
import { onForeground } from '@/platform/foreground';
import { onNetworkReturn } from '@/platform/network-return';
import { useNewest } from './use-newest';

/** Others change these too, so whoever comes back to them finds them old. */
const SHARED: readonly Subject[] = ['orders', 'mall-orders'];

/** Doubles with every failure. */
const FIRST_RETRY_MS = 5000;

/** What only time has passed over is old "perhaps". */
type Age = 'new' | 'perhaps' | 'surely';

/**
 * Loads again what shows something of the subject whenever that has changed: at once in front, and a
 * covered screen when it comes back at the latest. `load` learns whether there was a change for sure;
 * it completes with `false` when it failed, and is tried again.
 */
export function useCatchUp(
  about: Subject | undefined,
  load: (hasChanged: boolean) => Promise<boolean>,
) {
  const screen = useScreenAround();
  const newestLoad = useNewest(load);
  const age = useRef<Age>('new');
  const wasLeft = useRef(false);

  useEffect(() => {
    if (!about) return;
    const isShared = SHARED.includes(about);
    const role = getCurrentRole();
    let running: Promise<unknown> | undefined;
    let retryMs = FIRST_RETRY_MS;
    let retry: ReturnType<typeof setTimeout>;
    let isGone = false;

    function growOld(by: Age) {
      if (age.current !== 'surely') age.current = by;
    }

    async function loadWhileOld() {
      clearTimeout(retry);
      while (age.current !== 'new') {
        const before = age.current;
        age.current = 'new';
        if (await newestLoad.current(before === 'surely')) {
          retryMs = FIRST_RETRY_MS;
        } else {
          growOld(before);
          if (!isGone) retry = setTimeout(catchUp, retryMs);
          retryMs *= 2;
          return;
        }
      }
    }

    function start() {
      running ??= loadWhileOld().finally(() => {
        running = undefined;
      });
      return running;
    }

    const catchUp = () => (screen?.isFocused() === false ? undefined : start());

    function heedChange() {
      growOld('surely');
      const shown = catchUp();
      // Nobody is to come back to a button for what is over, but nobody waits for a covered screen. Where
      // the other role's login has expired, its load would put the login over what is in front.
      if (isShared && !shown && role === getCurrentRole()) start();
      return shown;
    }

    /** Time has passed without a word of what others did. */
    function heedReturn() {
      // On phones the network returns with the foreground, whose load runs by then.
      if (isShared && !running) growOld('perhaps');
      retryMs = FIRST_RETRY_MS;
      catchUp();
    }

    const stops = [
      followChanges(about, heedChange),
      screen?.addListener('blur', () => {
        wasLeft.current = true;
      }),
      screen?.addListener('focus', () => wasLeft.current && heedReturn()),
      onForeground(heedReturn),
      onNetworkReturn(heedReturn),
    ];
    return () => {
      isGone = true;
      clearTimeout(retry);
      for (const stop of stops) stop?.();
    };
  }, [about, screen]);
}
