import { parseResponseJson } from '@/core/http';
import { settings } from '@/core/settings';
import { type Fields, isFields } from '@/services/api/fields';

/** What an ordering code says of its pilot. */
export interface OrderCodePayload {
  /** Empty in a code that can't be used. */
  flyerId: string;
  flyerName?: string;
  /** Key, path or address. */
  flyerAvatar?: string;
}

/** Marks a text as an ordering code. */
const TRIGGER = 'link-order';

export function buildOrderCodeLink(pilot: OrderCodePayload): string {
  const values = {
    trigger: TRIGGER,
    flyerId: pilot.flyerId,
    flyerName: pilot.flyerName ?? '',
    flyerAvatar: pilot.flyerAvatar ?? '',
  };
  const query = Object.entries(values).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  return `https://${new URL(settings.siteUrl).host}/link-order?${query.join('&')}`;
}

/** Reads the link, whatever host it names, or the same as JSON; nothing from any other text. */
export function parseOrderCode(text: string): OrderCodePayload | undefined {
  try {
    return /^https?:\/\//i.test(text) ? readLink(new URL(text)) : readJson(parseResponseJson(text));
  } catch {
    return undefined;
  }
}

function readLink({ searchParams }: URL) {
  return searchParams.get('trigger') === TRIGGER
    ? toPayload(Object.fromEntries(searchParams))
    : undefined;
}

function readJson(code: unknown) {
  if (!isFields(code) || code.trigger !== TRIGGER || !code.data) return undefined;
  return toPayload(isFields(code.data) ? code.data : {});
}

const toPayload = (fields: Fields): OrderCodePayload => ({
  flyerId: toCodeText(fields.flyerId) ?? '',
  flyerName: toCodeText(fields.flyerName),
  flyerAvatar: toCodeText(fields.flyerAvatar),
});

/** A code can hold anything, and an id may be written as a number. */
function toCodeText(value: unknown): string | undefined {
  const text = typeof value === 'number' ? String(value) : value;
  return typeof text === 'string' && text ? text : undefined;
}
