import { callScript, slideTo, springTo } from '@/platform/motion';
import { RELEASE_SPRING, TOP_EPSILON } from './pull-steps';
import type { PullValues } from './pull-values';
import type { RefreshPhase } from './refresh-phase';

const DONE_MS = 180;
const SLIDE_BACK_MS = 240;

/** Gives the phase to show at its end. Not `pulled`: it runs already, and is only waited for. */
export type Refresh = (pulled: boolean) => Promise<RefreshPhase>;

interface RefreshRunOptions {
  values: PullValues;
  show: (change: (phase: RefreshPhase) => RefreshPhase) => void;
  refresh: Refresh;
}

/** The script's side of refreshing: one run at a time, and nothing more once it is unmounted. */
export function createRefreshRun({ values, show, refresh }: RefreshRunOptions) {
  const { pullDistance, scrollY, refreshActive, gestureCanPull, armed, hapticTriggered } = values;
  let mounted = false;
  let inFlight = false;
  let timer: ReturnType<typeof setTimeout>;

  function showArmed(isArmed: boolean) {
    if (!mounted) return;
    show((phase) => {
      if (phase !== 'idle' && phase !== 'armed') return phase;
      return isArmed ? 'armed' : 'idle';
    });
  }

  function beginRefresh(pulled = true) {
    if (inFlight || !mounted) return;
    inFlight = true;
    show(() => 'refreshing');
    // A turn of its own: the app's work must not hold up the gesture's end.
    timer = setTimeout(async () => finish(await refresh(pulled)));
  }

  function finish(lastPhase: RefreshPhase) {
    if (!mounted) return;
    show(() => lastPhase);
    timer = setTimeout(slideBack, DONE_MS);
  }

  function slideBack() {
    slideTo(pullDistance, 0, SLIDE_BACK_MS, () => {
      'worklet';
      refreshActive.value = false;
      armed.value = false;
      hapticTriggered.value = false;
      callScript(becomeIdle);
    });
  }

  function becomeIdle() {
    if (!mounted) return;
    inFlight = false;
    show(() => 'idle');
  }

  return {
    showArmed,
    beginRefresh,
    /** Opens the header for a refresh that no pull has started. */
    open(holdDistance: number) {
      if (inFlight || !mounted || scrollY.value > TOP_EPSILON) return;
      refreshActive.value = true;
      // A finger that is down already would hold the header open.
      gestureCanPull.value = false;
      springTo(pullDistance, holdDistance, RELEASE_SPRING);
      beginRefresh(false);
    },
    mount() {
      mounted = true;
      return () => {
        mounted = false;
        clearTimeout(timer);
      };
    },
  };
}
