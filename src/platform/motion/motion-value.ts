/** The values that the style being built has read so far. */
let read: Set<MotionValue<unknown>> | undefined;

/** A value whose changes move what was drawn from it. Setting it ends its animation. */
export class MotionValue<T> {
  private readonly watchers = new Set<() => void>();
  private frame = 0;

  constructor(private current: T) {}

  get value() {
    read?.add(this as MotionValue<unknown>);
    return this.current;
  }

  set value(next: T) {
    this.stop();
    this.move(next);
  }

  /** `step` gets the milliseconds since the last one and gives the next value, `resting` at the end. */
  animate(step: (elapsed: number) => { next: T; resting: boolean }, onEnd?: () => void) {
    this.stop();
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

  /** Runs `build` now and, once per task, after each change of what it read. Gives what ends that. */
  static follow(build: () => void): () => void {
    const followed = new Set<MotionValue<unknown>>();
    let waiting = false;
    const run = () => {
      waiting = false;
      read = followed;
      try {
        build();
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
