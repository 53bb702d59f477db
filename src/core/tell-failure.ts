import { getErrorText, isRefusal } from './http';
import { toast } from './toast';

/**
 * Says why a call failed. Without an answer it may have done what was asked, and another try would do
 * it twice or be refused: then `lookFirst` says so.
 */
export function tellFailure(error: unknown, otherwise: string, lookFirst: string): void {
  const text = getErrorText(error, otherwise);
  if (isRefusal(error)) toast.error(text);
  else toast.error(text, lookFirst, { duration: 6000 });
}
