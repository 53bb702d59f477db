import type { PilotHomeTask } from '@/features/pilot-workbench/tasks/pilot-home-task';

export interface PilotHomeTasks {
  tasks: PilotHomeTask[];
  loading: boolean;
  /** Completes with `false` when the load failed; a silent one keeps what is shown. */
  refresh: (options?: { silent?: boolean }) => Promise<boolean>;
}

/** A first look at the tasks of one state. */
export function usePilotHomeTasks(_tab: PilotHomeTask['status']): PilotHomeTasks {
  return { tasks: [], loading: false, refresh: async () => true };
}
