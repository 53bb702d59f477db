/*
 * Looks up the handler for a page's action, runs it and posts back its payload or the text of its
 * error.
 */
import type { BridgeHandlerContext, BridgeHandlers } from './bridge-handlers';
import type { BridgeMessage } from './bridge-message';

/** Runs what the page asks for, and answers if it wants an answer. */
export async function dispatchBridgeMessage(
  { action, requestId, payload }: BridgeMessage,
  handlers: BridgeHandlers,
  context: BridgeHandlerContext,
): Promise<void> {
  const answer = (outcome: { payload: unknown } | { error: string }) => {
    if (requestId) context.postToWeb({ action, requestId, ...outcome });
  };
  try {
    // Inherited names such as "toString" are no handlers, so a plain lookup would not do.
    if (!Object.hasOwn(handlers, action)) throw new Error(`Unknown action: ${action}`);
    answer({ payload: await handlers[action](payload, context) });
  } catch (error) {
    answer({ error: error instanceof Error ? error.message : 'Bridge handler failed' });
  }
}
