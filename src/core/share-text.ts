import { openShareSheet, type SharedText } from '@/platform/share';
import { toast } from './toast';

/** Lets the person share the text, and tells whether they could. Nothing is said of a failure. */
export async function shareText(text: SharedText): Promise<boolean> {
  try {
    if ((await openShareSheet(text)) === 'copied') toast.success('已复制，粘贴即可分享');
    return true;
  } catch {
    return false;
  }
}
