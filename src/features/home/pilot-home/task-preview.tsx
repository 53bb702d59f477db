/*
 * Shows the tab bar and the task cards of the chosen tab, and turns presses into navigation or a
 * work action. The parent holds the tab; here it picks the entry of `PAGES` that a press leads to,
 * while a card's button picks one of `ACTIONS`. Both kinds of press run through a guard, but a
 * retry calls `refresh` directly.
 */
import { StyleSheet, View } from 'react-native';
import { openPage } from '@/core/navigation/open-page';
import type { Page } from '@/core/navigation/route-params';
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import {
  confirmEndWork,
  confirmStartWork,
  confirmSubmitStage,
} from '@/features/order-fulfilment/pilot-order/work-actions';
import type { PilotTaskAction } from '@/features/pilot-workbench/tasks/task-buttons';
import { TaskCardList } from '@/features/pilot-workbench/tasks/task-card-list';
import { TaskTabBar } from '@/features/pilot-workbench/tasks/task-tab-bar';
import { TASK_TABS, type TaskTab } from '@/features/pilot-workbench/tasks/task-tabs';
import { spacing } from '@/ui/theme';
import type { PilotHomeTasks } from './use-pilot-home-tasks';

interface TaskPreviewProps extends PilotHomeTasks {
  tab: TaskTab['key'];
  onTabChange: (tab: TaskTab['key']) => void;
}

/** The tasks by state, and what a press on them leads to. */
export function TaskPreview({ tab, onTabChange, refresh, ...tasks }: TaskPreviewProps) {
  // One guard is shared by card, button and view-more presses, so that a double press leads to one
  // page.
  const runOnce = useNavigationGuard();
  return (
    <View style={styles.preview}>
      <TaskTabBar activeTaskTab={tab} onTaskTabChange={onTabChange} taskTabs={TASK_TABS} />
      <TaskCardList
        {...tasks}
        activeTaskTab={tab}
        onRetry={refresh}
        onTaskAction={(orderId, action) => runOnce(() => ACTIONS[action](orderId))}
        onTaskPress={(orderId) => runOnce(() => PAGES[tab].openTask(orderId))}
        onViewMorePress={() => runOnce(() => openPage(PAGES[tab].all))}
      />
    </View>
  );
}

const openOpenOrder = (orderId: string) =>
  openPage({ pathname: PROFILE_ROUTES.pendingOrderDetail.path, params: { orderId } });

const openOwnOrder = (orderId: string) =>
  openPage({ pathname: PROFILE_ROUTES.orderDetail.path, params: { orderId } });

const ownOrders = (status: string): Page => ({
  pathname: PROFILE_ROUTES.myOrders.path,
  params: { status },
});

/**
 * The tab keys differ from the statuses in the route: 'pending' opens the own orders with
 * 'accepted', 'working' with 'progress'. New tasks are open orders and have other pages for both
 * the detail and the whole list.
 */
const PAGES: Record<TaskTab['key'], { openTask: (orderId: string) => void; all: Page }> = {
  new: { openTask: openOpenOrder, all: PROFILE_ROUTES.pendingOrderHall.path },
  pending: { openTask: openOwnOrder, all: ownOrders('accepted') },
  working: { openTask: openOwnOrder, all: ownOrders('progress') },
};

/**
 * 'grab' sends no request here: it opens the same detail page as a press on a new task's card. The
 * other three go to functions that ask for confirmation.
 */
const ACTIONS: Record<PilotTaskAction, (orderId: string) => void> = {
  grab: openOpenOrder,
  start: confirmStartWork,
  bill: confirmSubmitStage,
  complete: confirmEndWork,
};

const styles = StyleSheet.create({ preview: { gap: spacing.sm, paddingTop: spacing.xs } });
