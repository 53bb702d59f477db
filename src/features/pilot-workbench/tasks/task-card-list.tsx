/*
 * Narrows the tasks to the active tab, draws a card for each that is left and passes presses up to
 * the page; no state is kept here. When no card is left, the same empty state serves for loading,
 * for a failure and for a tab without tasks. The way to all orders stands below in each of these
 * cases.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ListEmptyState } from '@/ui/list-empty-state';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { layout, spacing } from '@/ui/theme';
import type { PilotHomeTask } from './pilot-home-task';
import { PilotHomeTaskCard } from './pilot-home-task-card';
import type { PilotTaskAction } from './task-buttons';
import type { TaskTab } from './task-tabs';

interface TaskCardListProps {
  tasks: PilotHomeTask[];
  activeTaskTab: TaskTab['key'];
  loading?: boolean;
  /** Why there are no tasks to show. */
  error?: string;
  onRetry?: () => unknown;
  onTaskAction: (orderId: string, action: PilotTaskAction) => void;
  onTaskPress: (orderId: string) => void;
  onViewMorePress: () => void;
}

/** The first tasks of a tab, and the way to all of them. */
export function TaskCardList({
  tasks,
  activeTaskTab,
  loading = false,
  error,
  onRetry,
  onTaskAction,
  onTaskPress,
  onViewMorePress,
}: TaskCardListProps) {
  // While loading, tasks already passed in are hidden too, so the loading text shows instead of
  // cards that may be out of date. Otherwise the tab's key is compared with the status: in the tab
  // "pending", tasks that are "new" or "working" drop out.
  const shown = loading ? [] : tasks.filter(({ status }) => status === activeTaskTab);
  return (
    <View style={[styles.list, { minHeight: MIN_HEIGHTS[activeTaskTab] }]}>
      {shown.map((task) => (
        <PilotHomeTaskCard
          key={task.id}
          onPress={onTaskPress}
          onTaskAction={onTaskAction}
          task={task}
        />
      ))}
      {shown.length === 0 && (
        <ListEmptyState
          emptyText="暂无订单"
          error={error}
          loading={loading}
          loadingText="正在加载任务..."
          onRetry={onRetry}
        />
      )}
      <PressArea onPress={onViewMorePress} style={styles.more}>
        <Text style={pageText.secondary}>查看更多</Text>
      </PressArea>
    </View>
  );
}

/** Room for two cards, or what stands below would jump when they come. */
const MIN_HEIGHTS = { new: 394, pending: 310, working: 310 } as const;

const styles = StyleSheet.create({
  list: { gap: spacing.xs, paddingHorizontal: layout.pagePadding },
  more: {
    minHeight: 44,
    alignSelf: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.md,
  },
});
