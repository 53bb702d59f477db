import { getErrorText } from '@/core/http';
import { toast } from '@/core/toast';

/**
 * What a screen shows before the server has it, such as a like. An older answer would take it off the
 * page, and another press would then really take it back.
 */
export class ShownChanges {
  private count = 0;
  private readonly sending = new Set<Promise<unknown>>();

  /** The server is being told of one. */
  get areSending(): boolean {
    return this.sending.size > 0;
  }

  /** `call` tells the server. When it fails, `takeBack` runs and the person learns why. */
  add(call: Promise<unknown> | undefined, takeBack: (error: unknown) => void) {
    this.count += 1;
    if (!call) return;
    const end = () => this.sending.delete(call);
    this.sending.add(call);
    call.then(end, (error) => {
      end();
      takeBack(error);
      toast.error(getErrorText(error, '操作失败，请稍后重试'));
    });
  }

  /** Asks once the server has been told of all changes, and again when one was made meanwhile. */
  async fetch<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
    while (this.sending.size > 0) await Promise.allSettled(this.sending);
    const { count } = this;
    const answer = await ask();
    return count === this.count ? answer : this.fetch(ask);
  }
}
