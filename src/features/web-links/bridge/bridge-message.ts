import { parseFields } from '@/services/api/fields';

export const WEBVIEW_BRIDGE_CHANNEL = 'HYYT';

/** What a page asks of the app. */
export interface BridgeMessage {
  channel: typeof WEBVIEW_BRIDGE_CHANNEL;
  action: string;
  /** Without one, or with 0 or an empty text, the page wants no answer. */
  requestId?: string | number;
  payload?: unknown;
}

export function parseBridgeMessage(text: string): BridgeMessage | undefined {
  const { channel, action, requestId, payload } = parseFields(text) ?? {};
  if (channel !== WEBVIEW_BRIDGE_CHANNEL || typeof action !== 'string' || !action) return undefined;
  const isId = typeof requestId === 'string' || typeof requestId === 'number';
  return { channel, action, payload, requestId: isId ? requestId : undefined };
}
