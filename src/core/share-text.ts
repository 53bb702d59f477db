import { openShareSheet, type SharedText } from '@/platform/share';
import { toast } from './toast';

let lastMessage: string | undefined;

/** Whoever copies what they share needn't be led to it. */
export const isOwnShare = (message: string) => message === lastMessage;

/** Lets the person share the text, and tells whether they did. Fails when they couldn't. */
export async function shareText(text: SharedText): Promise<boolean> {
  lastMessage = text.message;
  try {
    if ((await openShareSheet(text)) === 'copied') toast.success('已复制，粘贴即可分享');
    return true;
  } catch (error) {
    // On phones some apps report a changed mind as an error.
    if (/cancel/i.test(String(error))) return false;
    throw error;
  }
}
