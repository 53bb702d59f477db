import type { ReactNode } from 'react';

export interface FreeTapAreaProps {
  onTap: () => void;
  /** Is as high as its content, in place of filling its parent. */
  isSnug?: boolean;
  children: ReactNode;
}
