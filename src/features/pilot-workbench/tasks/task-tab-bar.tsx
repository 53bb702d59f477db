import { StyleSheet, View } from 'react-native';
import { SimpleTabBar } from '@/ui/simple-tab-bar';
import { layout } from '@/ui/theme';
import type { TaskTab } from './task-tabs';

interface TaskTabBarProps {
  taskTabs: readonly TaskTab[];
  activeTaskTab: TaskTab['key'];
  onTaskTabChange: (tab: TaskTab['key']) => void;
}

export function TaskTabBar({ taskTabs, activeTaskTab, onTaskTabChange }: TaskTabBarProps) {
  return (
    <View style={styles.inset}>
      <SimpleTabBar
        activeTab={activeTaskTab}
        onTabChange={onTaskTabChange}
        tabs={taskTabs}
        variant="brand"
      />
    </View>
  );
}

const styles = StyleSheet.create({ inset: { paddingHorizontal: layout.pagePadding } });
