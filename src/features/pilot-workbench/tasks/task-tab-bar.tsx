/*
 * Binds the shared tabs to the task tabs, with one look and the page's side margin. It holds no
 * state: the active key comes from the parent, and a change is only reported to it.
 */
import { StyleSheet } from 'react-native';
import { wideLine } from '@/ui/tabs/looks';
import { Tabs } from '@/ui/tabs/tabs';
import { layout } from '@/ui/theme';
import type { TaskTab } from './task-tabs';

interface TaskTabBarProps {
  taskTabs: readonly TaskTab[];
  activeTaskTab: TaskTab['key'];
  onTaskTabChange: (tab: TaskTab['key']) => void;
}

export function TaskTabBar({ taskTabs, activeTaskTab, onTaskTabChange }: TaskTabBarProps) {
  return (
    <Tabs
      activeKey={activeTaskTab}
      look={wideLine}
      onChange={onTaskTabChange}
      styles={styles}
      tabs={taskTabs}
    />
  );
}

const styles = StyleSheet.create({ bar: { marginHorizontal: layout.pagePadding } });
