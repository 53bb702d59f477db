import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { commonRoutes } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { settings } from '@/core/settings';
import { PressArea, type PressAreaProps } from '@/ui/press-area';
import { firstLevelTheme, spacing, typography } from '@/ui/theme';
import type { HomeMainTab } from './home-main-tab';

interface MainTabsRowProps {
  mainTab: HomeMainTab;
  onMainTabChange: (tab: HomeMainTab) => void;
  discoverLabel?: string;
  newsLabel?: string;
}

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
  const openOnce = useOpenOnce();
  const tab = (key: HomeMainTab, label: string) => (
    <Entry
      aria-selected={key === mainTab}
      label={label}
      onPress={() => onMainTabChange(key)}
      role="tab"
    />
  );
  return (
    <ScrollView
      contentContainerStyle={styles.row}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
    >
      {tab('discover', discoverLabel)}
      {tab('caac', '考飞宝典')}
      <Entry label="限飞查询" onPress={() => openOnce(NO_FLY_MAP)} />
      {tab('news', newsLabel)}
    </ScrollView>
  );
}

function Entry({ label, ...press }: { label: string } & PressAreaProps) {
  const selected = press['aria-selected'];
  return (
    <PressArea {...press} style={styles.entry}>
      <Text style={[styles.label, selected && styles.selectedLabel]}>{label}</Text>
      {/* There under every entry, or a label would move when its tab is selected. */}
      <View style={[styles.line, selected && styles.selectedLine]} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  scroller: { flexGrow: 0 },
  row: { flexGrow: 1, justifyContent: 'space-between' },
  entry: {
    minWidth: 56,
    minHeight: 44,
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xxs,
  },
  label: { color: firstLevelTheme.chromeTextTertiary, fontSize: typography.body, lineHeight: 22 },
  selectedLabel: { color: firstLevelTheme.chromeText, fontWeight: '700' },
  line: { width: 20, height: 3, borderRadius: 2 },
  selectedLine: { backgroundColor: firstLevelTheme.accent },
});
