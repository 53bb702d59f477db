import type { SharedText, ShareOutcome } from './shared-text';

export type { SharedText } from './shared-text';

/** Some browsers have no sheet: there the text is copied. Who closes the sheet has shared it too. */
export async function openShareSheet({ title, message }: SharedText): Promise<ShareOutcome> {
  if (!navigator.share) {
    // Loaded when first needed: the first page does without it.
    const { setStringAsync } = await import('expo-clipboard');
    if (!(await setStringAsync(message))) throw new Error('The browser refused to copy');
    return 'copied';
  }
  try {
    await navigator.share({ title, text: message });
  } catch (error) {
    if ((error as Error).name !== 'AbortError') throw error;
  }
  return 'shared';
}
