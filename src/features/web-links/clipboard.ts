/*
 * Reads, empties and fills the clipboard. Each function catches its own failure, logs it and
 * returns normally, so callers need no try of their own.
 */
import { isOwnShare } from '@/core/share-text';
import { type ClipboardLink, parseClipboardText } from './clipboard-link';

// Loaded when first needed: the first page does without it.
const loadClipboard = () => import('expo-clipboard');

export async function getClipboardLink(): Promise<ClipboardLink | null> {
  try {
    const { getStringAsync } = await loadClipboard();
    const text = await getStringAsync();
    // Asked first, since the person's own shared text holds a link that the parser would find.
    return isOwnShare(text) ? null : parseClipboardText(text);
  } catch (error) {
    console.warn('[Clipboard] 获取粘贴板失败:', error);
    return null;
  }
}

export async function clearClipboard(): Promise<void> {
  try {
    const { setStringAsync } = await loadClipboard();
    await setStringAsync('');
  } catch (error) {
    console.warn('[Clipboard] 清空粘贴板失败:', error);
  }
}

/** Tells whether the clipboard now holds the text. */
export async function setClipboardContent(text: string): Promise<boolean> {
  try {
    const { setStringAsync } = await loadClipboard();
    // Without the await a rejection would slip past this catch.
    return await setStringAsync(text);
  } catch (error) {
    console.warn('[Clipboard] 设置剪切板内容失败:', error);
    return false;
  }
}
