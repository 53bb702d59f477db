/** The values that the style being built has read so far. */
let read: Set<MotionValue<unknown>> | undefined;

/** A value whose changes move what was drawn from it. Setting it ends its animation. */
export class MotionValue<T> {
  private readonly watchers = new Set<() => void>();
  private frame = 0;
  /** Milliseconds that the browser itself takes to show the last change, at an even pace. */
  pace = 0;

  constructor(private current: T) {}

  get value() {
    read?.add(this as MotionValue<unknown>);
    return this.current;
  }

  set value(next: T) {
    this.drift(next, 0);
  }

  /** Leaves the way to the browser, which then needs no script for each frame. */
  drift(next: T, pace: number) {
    this.stop();
    this.pace = pace;
    this.move(next);
  }

  /** `step` gets the milliseconds since the last one and gives the next value, `resting` at the end. */
  animate(step: (elapsed: number) => { next: T; resting: boolean }, onEnd?: () => void) {
    this.stop();
    this.pace = 0;
    let last = performance.now();
    const draw = (now: number) => {
      const { next, resting } = step(Math.max(0, now - last));
      last = now;
      if (!resting) this.frame = requestAnimationFrame(draw);
      this.move(next);
      if (resting) onEnd?.();
    };
    this.frame = requestAnimationFrame(draw);
  }

  stop() {
    cancelAnimationFrame(this.frame);
  }

  private move(next: T) {
    if (Object.is(next, this.current)) return;
    this.current = next;
    for (const watcher of this.watchers) watcher();
  }

  /**
   * Runs `build` now and, once per task, after each change of what it read. Gives what ends that.
   * `build` hears how slowly the browser is to show the change.
   */
  static follow(build: (getPace: () => number) => void): () => void {
    const followed = new Set<MotionValue<unknown>>();
    let waiting = false;
    const run = () => {
      waiting = false;
      read = followed;
      try {
        build(() => Math.max(...[...followed].map(({ pace }) => pace)));
      } finally {
        read = undefined;
      }
      for (const value of followed) value.watchers.add(runLater);
    };
    // A microtask still comes before the drawing of the frame, and gathers several changes.
    const runLater = () => {
      if (!waiting) queueMicrotask(run);
      waiting = true;
    };
    run();
    return () => {
      waiting = true;
      for (const value of followed) value.watchers.delete(runLater);
    };
  }
}
