import { appKV } from '@/core/storage';

const MOST_KEYWORDS = 10;

/** What was searched before, newest first. A list that can't be read counts as none. */
export function loadHistory(key: string): string[] {
  try {
    const stored: unknown = JSON.parse(appKV.getString(key) || '[]');
    return Array.isArray(stored) ? stored.filter((entry) => typeof entry === 'string') : [];
  } catch (error) {
    console.warn('加载搜索历史失败:', error);
    return [];
  }
}

export function saveHistory(key: string, history: string[]): void {
  try {
    if (history.length > 0) appKV.set(key, JSON.stringify(history));
    // A full store still lets go of what somebody wants to be gone.
    else appKV.remove(key);
  } catch (error) {
    console.warn('保存搜索历史失败:', error);
  }
}

/** Puts the keyword first, and gives the new list. */
export function addHistory(key: string, keyword: string): string[] {
  const others = loadHistory(key).filter((entry) => entry !== keyword);
  const history = [keyword, ...others].slice(0, MOST_KEYWORDS);
  saveHistory(key, history);
  return history;
}
