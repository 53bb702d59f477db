import { useState } from 'react';

/**
 * A switch that follows a value only when that changes. In between it stays where the person has put it,
 * whatever has become of the change.
 */
export function useLoosely(value?: boolean) {
  const [shown, setShown] = useState(value ?? false);
  const [last, setLast] = useState(value);
  if (value !== last) {
    setLast(value);
    if (value !== undefined) setShown(value);
  }
  return [shown, setShown] as const;
}
