import type { MessageModel } from './message-model';
import { isOwnAccount } from './open-messages';
import { relay } from './relay';
import { sleep } from './relay-session';

/** Of a working line: without one, nobody's file could have come through. */
const LONGEST_HOLD_MS = 10_000;
const STEP_MS = 1_000;
/** The script may have rested longer, in the background. */
const LONGEST_STEP_MS = 5_000;

/** All that are being sent, in the order in which they were written. */
const turns = new Set<SendTurn>();

/**
 * What one person writes in a conversation comes to the service in this order. A file that takes long
 * lets the others pass: a text that belongs to a picture waits for it, but not for ever.
 */
export class SendTurn {
  private letPass = () => {};
  private readonly passing = new Promise<void>((pass) => {
    this.letPass = pass;
  });
  private isHolding = false;

  constructor(
    private readonly message: MessageModel,
    private isUploading: boolean,
  ) {
    turns.add(this);
  }

  /** Its file is there, or it has none. Completes when those before it have been sent or let it pass. */
  async come() {
    this.isUploading = false;
    const { conversationID, from } = this.message;
    const before: Promise<void>[] = [];
    for (const turn of turns) {
      if (turn === this) break;
      if (turn.message.conversationID !== conversationID || turn.message.from !== from) continue;
      if (turn.isUploading) turn.hold();
      before.push(turn.passing);
    }
    await Promise.all(before);
  }

  /** It has been sent, or never will be. */
  end() {
    this.isUploading = false;
    this.letPass();
    turns.delete(this);
  }

  /** Others wait for its file. Only the time in which the service answers counts. */
  private async hold() {
    if (this.isHolding) return;
    this.isHolding = true;
    for (let held = 0; held < LONGEST_HOLD_MS && this.isUploading; ) {
      const start = performance.now();
      const [isAnswered] = await Promise.all([this.isLineAlive(), sleep(STEP_MS)]);
      if (isAnswered) held += Math.min(performance.now() - start, LONGEST_STEP_MS);
    }
    if (this.isUploading) this.letPass();
  }

  /** Another account's line doesn't count. */
  private async isLineAlive() {
    if (!relay.isReady || !isOwnAccount(this.message)) return false;
    return relay.call('ping').then(
      () => true,
      () => false,
    );
  }
}
