import { useProfileNav } from '@/core/navigation/use-screen-nav';
import type { PilotHomeTask } from '@/features/pilot-workbench/tasks/pilot-home-task';
import { PillButton } from '@/ui/pill-button';
import type { PilotHomeTasks } from './use-pilot-home-tasks';

interface TaskPreviewProps extends PilotHomeTasks {
  tab: PilotHomeTask['status'];
  onTabChange: (tab: PilotHomeTask['status']) => void;
}

/** The tasks by state, and what a press on them leads to. */
export function TaskPreview(_props: TaskPreviewProps) {
  const nav = useProfileNav();
  return <PillButton onPress={() => nav.push('pendingOrderHall')} title="查看更多" />;
}
