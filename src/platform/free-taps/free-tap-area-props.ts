import type { ReactNode } from 'react';

export interface FreeTapAreaProps {
  onTap: () => void;
  children: ReactNode;
}
