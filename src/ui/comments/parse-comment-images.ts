import { parseFields } from '@/services/api/fields';

/** The pictures of a comment, which come as the JSON text of a list or joined by commas. */
export function parseCommentImages(text: string): string[] {
  const list = text.trim().startsWith('[') ? parseFields(text) : undefined;
  if (Array.isArray(list)) return list.filter((item) => typeof item === 'string');
  return text
    .split(',')
    .map((item) => item.trim())
    .filter(Boolean);
}
