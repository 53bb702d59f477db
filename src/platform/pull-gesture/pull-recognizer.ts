import type { PullSteps } from './pull-steps';

/** Leads the steps of one touch after the other, whether a finger or the mouse makes them. */
export class PullRecognizer {
  private stage: 'free' | 'undecided' | 'pulling' = 'free';

  constructor(
    private readonly scroller: HTMLElement,
    private readonly steps: PullSteps,
  ) {}

  /** Whether the touch may become a pull. */
  down({ clientX, clientY }: Pick<Touch, 'clientX' | 'clientY'>, target: EventTarget | null) {
    const canPull =
      !this.isScrolledUnder(target) && this.steps.touchDown({ x: clientX, y: clientY });
    this.stage = canPull ? 'undecided' : 'free';
    if (!canPull) this.steps.finish(false);
    return canPull;
  }

  /** Prevents `event` while it pulls. Gives whether it does. */
  move({ clientX, clientY }: Pick<Touch, 'clientX' | 'clientY'>, event: Event): boolean {
    if (this.stage === 'undecided') {
      // Another gesture below this one may have taken the touch.
      const decision = event.defaultPrevented
        ? 'leave'
        : this.steps.touchMove({ x: clientX, y: clientY });
      if (decision === 'leave') this.up(false);
      if (decision !== 'pull') return false;
      this.stage = 'pulling';
      this.steps.start(clientY);
      // The kit lets go of a pressed button when its surroundings scroll.
      this.scroller.dispatchEvent(new Event('scroll'));
    } else if (this.stage === 'free' || !this.steps.update(clientY)) {
      // A finger that has come back past its start scrolls on from there.
      return false;
    }
    if (event.cancelable) event.preventDefault();
    return true;
  }

  /** Gives whether the touch was a pull. */
  up(lifted: boolean): boolean {
    const pulled = this.stage === 'pulling';
    if (this.stage === 'free') return false;
    this.stage = 'free';
    if (pulled) this.steps.end();
    this.steps.finish(pulled && lifted);
    return pulled;
  }

  /** Whether a scroll view within this one has its own way to go down. */
  private isScrolledUnder(target: EventTarget | null): boolean {
    let element = target instanceof Element ? target : null;
    while (element && element !== this.scroller) {
      if (element.scrollTop > 0) return true;
      element = element.parentElement;
    }
    return false;
  }
}
