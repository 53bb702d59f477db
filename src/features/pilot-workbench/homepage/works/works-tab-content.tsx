import type { Ref } from 'react';

export interface WorksTabHandle {
  /** Loads the first page again; completes with `false` when that failed. */
  refresh: () => Promise<boolean>;
}

interface WorksTabContentProps {
  pilotId: string;
  screenWidth: number;
  /** Whether the page around it shows nearly its end, where the next works are asked for. */
  scrollNearEnd: boolean;
  ref?: Ref<WorksTabHandle>;
}

export function WorksTabContent(_props: WorksTabContentProps) {
  return null;
}
