import { parseFields } from '@/services/api/fields';

/** The height that a page's message tells; nothing for whatever else foreign markup may send. */
export function readHeight(message: string): number | undefined {
  const { type, value } = parseFields(message) ?? {};
  const isHeight = type === 'height' && typeof value === 'number';
  return isHeight && value > 0 && Number.isFinite(value) ? value : undefined;
}
