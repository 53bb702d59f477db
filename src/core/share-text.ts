import { openShareSheet, type SharedText } from '@/platform/share';
import { toast } from './toast';

/** Lets the person share the text, and tells whether they did. Fails when they couldn't. */
export async function shareText(text: SharedText): Promise<boolean> {
  try {
    if ((await openShareSheet(text)) === 'copied') toast.success('已复制，粘贴即可分享');
    return true;
  } catch (error) {
    // Some apps on phones report so that the person thought better of it.
    if (/cancel/i.test(String(error))) return false;
    throw error;
  }
}
