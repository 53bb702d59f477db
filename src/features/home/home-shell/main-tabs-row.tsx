/*
 * Builds the tab row of a home from three real tabs and one entry that opens a page instead. The
 * chosen tab is held by the parent; a press on a real tab just reports its key.
 */
import { StyleSheet } from 'react-native';
import { commonRoutes } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { settings } from '@/core/settings';
import { Tabs } from '@/ui/tabs/tabs';
import { firstLevelTheme, spacing, typography } from '@/ui/theme';
import type { HomeMainTab } from './home-main-tab';

interface MainTabsRowProps {
  mainTab: HomeMainTab;
  onMainTabChange: (tab: HomeMainTab) => void;
  discoverLabel?: string;
  newsLabel?: string;
}

/**
 * Built once when the module loads, as nothing in it depends on a render.
 */
const NO_FLY_MAP = commonRoutes.webview({
  url: `${settings.siteUrl}/caacnofly/map`,
  title: '禁飞区域查询',
});

/** The tabs of a home, and among them the way to the map of no-fly zones. */
export function MainTabsRow({
  mainTab,
  onMainTabChange,
  discoverLabel = '发现',
  newsLabel = '资讯',
}: MainTabsRowProps) {
  // The map's key is no `HomeMainTab`, so it is caught before `onMainTabChange`. The chosen tab
  // therefore stays as it was, and the entry has the role of a button.
  const openOnce = useOpenOnce();
  return (
    <Tabs
      activeKey={mainTab}
      onChange={(key) => (key === 'map' ? openOnce(NO_FLY_MAP) : onMainTabChange(key))}
      scrolls
      styles={styles}
      tabs={[
        { key: 'discover', label: discoverLabel },
        { key: 'caac', label: '考飞宝典' },
        { key: 'map', label: '限飞查询', role: 'button' },
        { key: 'news', label: newsLabel },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  bar: { justifyContent: 'space-between', borderBottomWidth: 0 },
  tab: { minWidth: 56, minHeight: 44 },
  label: { color: firstLevelTheme.chromeTextTertiary, fontSize: typography.body, lineHeight: 22 },
  chosenLabel: { color: firstLevelTheme.chromeText },
  line: { position: 'relative', height: 3, marginTop: spacing.xxs },
});
