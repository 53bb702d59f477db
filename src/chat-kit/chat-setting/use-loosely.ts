import { useState } from 'react';

/**
 * A switch that follows a value only when that changes. In between it stays where the person has put it,
 * unless the change fails.
 */
export function useLoosely(value: boolean | undefined, change: () => Promise<void> | undefined) {
  const [{ shown, last }, setState] = useState({ shown: value ?? false, last: value });
  if (value !== last) setState({ shown: value ?? shown, last: value });

  async function put(next: boolean) {
    setState((state) => ({ ...state, shown: next }));
    try {
      await change();
    } catch {
      // The next press would else ask for the opposite of what it shows.
      setState((state) => ({ ...state, shown: state.last ?? false }));
    }
  }
  return [shown, put] as const;
}
