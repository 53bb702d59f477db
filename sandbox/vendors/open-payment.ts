import type { PayOrder } from '../world/payments';

const LONGEST_WAIT_MS = 8000;

/** A payment whose window is open. */
export class OpenPayment {
  outcome: string | null = null;
  private wake = () => {};

  constructor(readonly order: PayOrder) {}

  end(outcome: string): string {
    this.outcome ??= outcome;
    this.wake();
    return this.outcome;
  }

  /** Null when nobody has chosen for a while: whoever waits then asks again. */
  async wait(): Promise<string | null> {
    if (!this.outcome) {
      await new Promise<void>((resolve) => {
        this.wake = resolve;
        setTimeout(resolve, LONGEST_WAIT_MS).unref();
      });
    }
    return this.outcome;
  }
}
