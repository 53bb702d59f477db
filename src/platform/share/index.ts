import { Share } from 'react-native';
import type { SharedText, ShareOutcome } from './shared-text';

export type { SharedText } from './shared-text';

/** Hands the text to another app of the person's choice. Who chooses none has shared it too. */
export async function openShareSheet(text: SharedText): Promise<ShareOutcome> {
  await Share.share(text);
  return 'shared';
}
