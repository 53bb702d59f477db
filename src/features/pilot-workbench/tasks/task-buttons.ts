import { firstLevelTheme } from '@/ui/theme';
import type { PilotHomeTask } from './pilot-home-task';

/** What a card leaves to the page that shows it. */
export type PilotTaskAction = 'grab' | 'start' | 'bill' | 'complete';

interface TaskButton {
  label: string;
  color: string;
  action: PilotTaskAction;
  /** What the analytics call it. */
  event: string;
}

const { chrome, accent, success } = firstLevelTheme;

const BUTTONS = {
  new: [{ label: '抢单', color: chrome, action: 'grab', event: 'grab' }],
  pending: [
    { label: '已到达作业地点，开始作业', color: chrome, action: 'start', event: 'start_work' },
  ],
  working: [
    { label: '推送账单', color: accent, action: 'bill', event: 'push_bill' },
    { label: '作业完成', color: success, action: 'complete', event: 'end_work' },
  ],
} as const satisfies Record<PilotHomeTask['status'], readonly TaskButton[]>;

/** None while the pilot can only wait. */
export function getTaskButtons({ status, btnVariant }: PilotHomeTask): readonly TaskButton[] {
  return status === 'working' && btnVariant !== 'double' ? [] : BUTTONS[status];
}
