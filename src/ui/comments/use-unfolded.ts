import { useState } from 'react';

/** The comments whose replies all show. Kept above the rows, which go while they are out of sight. */
export function useUnfolded() {
  const [ids, setIds] = useState<string[]>([]);
  const isUnfolded = (id: string) => ids.includes(id);
  const unfold = (id: string) => setIds((others) => [...others, id]);
  const fold = (id: string) => setIds((others) => others.filter((other) => other !== id));
  return { isUnfolded, unfold, toggle: (id: string) => (isUnfolded(id) ? fold : unfold)(id) };
}
