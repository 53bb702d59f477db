import { useState } from 'react';
import { addHistory, loadHistory, saveHistory } from './search-history-store';

/** What was searched before, under a key of the store that both roles share. */
export function useSearchHistory(key: string) {
  const [history, setHistory] = useState(() => loadHistory(key));
  const [editing, setEditing] = useState(false);

  function add(keyword: string): string[] {
    const changed = addHistory(key, keyword);
    setHistory(changed);
    setEditing(false);
    return changed;
  }

  /** The position is that in the `history` given along with this function. */
  function remove(position: number) {
    const others = (list: string[]) => list.filter((entry) => entry !== history[position]);
    setHistory(others);
    // Another window may have added some.
    saveHistory(key, others(loadHistory(key)));
  }

  function clearAll() {
    setHistory([]);
    saveHistory(key, []);
  }

  return {
    history,
    editing: editing && history.length > 0,
    add,
    remove,
    clearAll,
    toggleEditing: () => setEditing((now) => !now),
  };
}
