import type { ReactNode, Ref } from 'react';

export interface SwipeRowHandle {
  closeRow(): void;
}

interface SwipeRowProps {
  rightContent: ReactNode;
  rightContentWidth: number;
  onTouchStart: () => void;
  children: ReactNode;
  ref?: Ref<SwipeRowHandle>;
}

export function SwipeRow({ children }: SwipeRowProps) {
  return children;
}
