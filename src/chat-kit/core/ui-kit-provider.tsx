/*
 * Draws its children as they are, with no wrapper around them.
 */
import type { ReactNode } from 'react';

interface UIKitProviderProps {
  value?: unknown;
  children: ReactNode;
}

export function UIKitProvider({ children }: UIKitProviderProps) {
  return children;
}
