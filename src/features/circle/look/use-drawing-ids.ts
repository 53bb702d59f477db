import { useId } from 'react';

/** Names for the gradients and masks of one drawing: on one page, those of another would count too. */
export function useDrawingIds<Name extends string>(...names: Name[]) {
  // What React puts around its ids can't stand in a reference.
  const id = useId().replace(/\W/g, '');
  return Object.fromEntries(names.map((name) => [name, `${name}-${id}`])) as Record<Name, string>;
}
