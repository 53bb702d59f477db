import { useState } from 'react';

/**
 * For likes, which show before the server has them. An answer that overtakes one would take it off the
 * page, and another press would then really take it back.
 */
export function useSentFirst() {
  const [sentFirst] = useState(createSentFirst);
  return sentFirst;
}

function createSentFirst() {
  const sending = new Set<Promise<unknown>>();
  return {
    /** Nothing is said of a failure: the next load brings what the server has. */
    send(call: Promise<unknown>) {
      const sent = call.catch(() => {});
      sending.add(sent);
      sent.then(() => sending.delete(sent));
    },
    /** Asks once everything sent before has arrived or failed. */
    async load<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
      if (sending.size > 0) await Promise.all(sending);
      return ask();
    },
  };
}
