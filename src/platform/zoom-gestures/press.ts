import { type Moment, recent, velocityOf } from '@/platform/mouse-drag/trail';
import { DOUBLE_TAP_WAIT_MS, LONG_PRESS_MS, PAN_SLOP, STILL_SLOP, TAP_MS } from './gesture-limits';
import { pointIn } from './screen-point';
import type { Point, ZoomActions } from './zoom-actions';

type Timer = ReturnType<typeof setTimeout>;

interface Held {
  start: Moment;
  /** Whether it follows a tap closely. */
  isSecond: boolean;
  isStill: boolean;
  /** Where a drag began: browsers hold back a finger's first moves, which would be made up for at once. */
  panStart?: Point;
  longPress: Timer;
  trail: Moment[];
}

/**
 * One finger, or a mouse's button, on the area: tells taps, long presses and drags apart. It gets points
 * of the screen, because the area moves along when a page is turned.
 */
export class Press {
  private held: Held | undefined;
  private waitingTap: Timer | undefined;

  constructor(
    private readonly element: HTMLElement,
    private readonly actions: ZoomActions,
  ) {}

  down(at: Point) {
    const isSecond = this.waitingTap !== undefined;
    this.cancel();
    const start = { ...at, time: performance.now() };
    const longPress = setTimeout(() => {
      this.cancel();
      this.actions.longPress();
    }, LONG_PRESS_MS);
    this.held = { start, isSecond, isStill: true, longPress, trail: [start] };
  }

  move(at: Point) {
    const { held, actions } = this;
    if (!held) return;
    const distance = Math.hypot(at.x - held.start.x, at.y - held.start.y);
    if (distance > STILL_SLOP) held.isStill = false;
    if (!held.panStart && actions.canPan.value && distance > PAN_SLOP) {
      held.panStart = at;
      actions.startPan();
    }
    const { panStart } = held;
    if (panStart) actions.pan({ x: at.x - panStart.x, y: at.y - panStart.y });
    if (panStart || !held.isStill) clearTimeout(held.longPress);
    held.trail = [...recent(held.trail), { ...at, time: performance.now() }];
  }

  up() {
    const { held, actions } = this;
    if (!held) return;
    this.cancel();
    if (held.panStart) actions.endPan(velocityOf(recent(held.trail)));
    if (!held.isStill || performance.now() - held.start.time > TAP_MS) return;
    if (held.isSecond) {
      actions.doubleTap(pointIn(this.element, held.start));
    } else {
      this.waitingTap = setTimeout(() => {
        this.waitingTap = undefined;
        actions.tap();
      }, DOUBLE_TAP_WAIT_MS);
    }
  }

  /** Nothing comes of it any more. */
  cancel() {
    clearTimeout(this.held?.longPress);
    clearTimeout(this.waitingTap);
    this.held = undefined;
    this.waitingTap = undefined;
  }
}
