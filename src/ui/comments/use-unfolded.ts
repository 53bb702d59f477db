import { useState } from 'react';
import { toggleItem } from '@/ui/toggle-item';

/** The comments whose replies all show. Kept above the rows, which go while they are out of sight. */
export function useUnfolded() {
  const [ids, setIds] = useState<string[]>([]);
  const isUnfolded = (id: string) => ids.includes(id);
  const unfold = (id: string) => setIds((others) => [...others, id]);
  const toggle = (id: string) => setIds((others) => toggleItem(others, id));
  return { isUnfolded, unfold, toggle };
}
