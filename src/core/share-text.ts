import { openShareSheet, type SharedText } from '@/platform/share';
import { appKV } from './storage';
import { toast } from './toast';

/** Stored, since the app may start anew before the person returns from where they shared it. */
const LAST_MESSAGE_KEY = 'share/last_message';

/** Whoever copies what they share needn't be led to it. */
export const isOwnShare = (message: string) => message === appKV.getString(LAST_MESSAGE_KEY);

/** Lets the person share the text, and tells whether they did. Fails when they couldn't. */
export async function shareText(text: SharedText): Promise<boolean> {
  appKV.set(LAST_MESSAGE_KEY, text.message);
  try {
    if ((await openShareSheet(text)) === 'copied') toast.success('已复制，粘贴即可分享');
    return true;
  } catch (error) {
    // On phones some apps report a changed mind as an error.
    if (/cancel/i.test(String(error))) return false;
    throw error;
  }
}
