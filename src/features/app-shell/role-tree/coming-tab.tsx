/*
 * Fills a tab with its title bar, whatever the caller puts below it, and an empty state with a
 * picture. The title depends on the role, and the message tab has a picture of its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRole } from '@/core/navigation/role-context';
import { emptyImages } from '@/ui/images';
import { ListEmptyState } from '@/ui/list-empty-state';
import { MallNavBar } from '@/ui/mall-nav-bar';
import { Picture } from '@/ui/picture';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { type AppTab, getTabLabel } from './tabs';

interface ComingTabProps {
  tab: AppTab;
  /** Stands above the empty state. */
  children?: ReactNode;
}

/** What a tab shows until its screen exists. */
export function ComingTab({ tab, children }: ComingTabProps) {
  const role = useRole();
  // Added to the height of the tab bar, the inset keeps the empty state centred in the space above
  // the bar.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingBottom: layout.tabBarHeight + bottom }]}>
      <MallNavBar showBack={false} title={getTabLabel(tab, role)} />
      {children}
      <View style={styles.empty}>
        <Picture
          contentFit="contain"
          source={tab === 'message' ? emptyImages.message : emptyImages.general}
          style={styles.picture}
        />
        <ListEmptyState emptyText="暂未开放" style={styles.text} />
      </View>
    </View>
  );
}

/**
 * The text has flex 0 and so keeps its own height; picture and text stay together and are centred
 * as one group.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: firstLevelTheme.content },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 200, height: 150 },
  text: { flex: 0, paddingVertical: spacing.md },
});
