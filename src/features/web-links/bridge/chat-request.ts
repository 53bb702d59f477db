import { parseFields, toFields } from '@/services/api/fields';

/** The conversation that a page asks to open, in one of the three forms that pages use. */
export function readChatRequest(text: string): string | undefined {
  const { type, conversationID, data } = parseFields(text) ?? {};
  if (type !== 'OPEN_CHAT') return undefined;
  const named = conversationID || (typeof data === 'string' ? data : toFields(data).conversationID);
  return typeof named === 'string' && named ? named : undefined;
}
