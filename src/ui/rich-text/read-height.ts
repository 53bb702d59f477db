import { toFields } from '@/services/api/fields';

/** The height that a page's message tells; nothing for whatever else foreign markup may send. */
export function readHeight(message: string): number | undefined {
  try {
    const { type, value } = toFields(JSON.parse(message));
    const isHeight = type === 'height' && typeof value === 'number';
    return isHeight && value > 0 && Number.isFinite(value) ? value : undefined;
  } catch {
    return undefined;
  }
}
