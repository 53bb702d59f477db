import type { PilotHomeTask } from './pilot-home-task';

/** Each lists the tasks of the status that is its key. */
export const TASK_TABS = [
  { key: 'new', label: '新任务' },
  { key: 'pending', label: '待作业' },
  { key: 'working', label: '作业中' },
] as const satisfies readonly TaskTab[];

export interface TaskTab {
  key: PilotHomeTask['status'];
  label: string;
}
