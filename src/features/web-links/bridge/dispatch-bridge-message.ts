import type { BridgeHandlerContext, BridgeHandlers } from './bridge-handlers';
import type { BridgeMessage } from './bridge-message';

/** Runs what the page asks for, and answers if it wants an answer. */
export async function dispatchBridgeMessage(
  { action, requestId, payload }: BridgeMessage,
  handlers: BridgeHandlers,
  context: BridgeHandlerContext,
): Promise<void> {
  const outcome = await run();
  if (requestId) context.postToWeb({ action, requestId, ...outcome });

  async function run(): Promise<{ payload: unknown } | { error: string }> {
    if (!Object.hasOwn(handlers, action)) return { error: `Unknown action: ${action}` };
    try {
      return { payload: await handlers[action](payload, context) };
    } catch (error) {
      return { error: error instanceof Error ? error.message : 'Bridge handler failed' };
    }
  }
}
