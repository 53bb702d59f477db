import { type RefObject, useInsertionEffect, useRef } from 'react';

/** The value of the latest drawing, for what began before it, such as work that waits for an answer. */
export function useNewest<Value>(value: Value): Readonly<RefObject<Value>> {
  const newest = useRef(value);
  useInsertionEffect(() => {
    newest.current = value;
  });
  return newest;
}
