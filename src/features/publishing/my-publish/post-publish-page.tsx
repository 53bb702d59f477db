import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { commonRoutes } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { Chip } from '@/ui/chip';
import { IconButton } from '@/ui/icon-button';
import { BarPage } from '@/ui/page-frame/bar-page';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { DraftList } from './draft-list';
import { PublishedList } from './published-list';

const TABS = [
  { title: '已发布', List: PublishedList },
  { title: '草稿箱', List: DraftList },
];

/** The person's own posts and drafts. */
export function PostPublishPage() {
  const [tab, setTab] = useState(TABS[0]);
  const open = useOpenOnce();
  return (
    <BarPage
      right={
        <IconButton
          color={firstLevelTheme.text}
          icon={Plus}
          label="发布动态"
          onPress={() => open(commonRoutes.publish)}
        />
      }
      title="发布"
      tone="light"
    >
      <View role="tablist" style={styles.tabs}>
        {TABS.map((one) => (
          <Chip
            chosen={one === tab}
            key={one.title}
            onPress={() => setTab(one)}
            role="tab"
            style={one !== tab && styles.other}
            title={one.title}
          />
        ))}
      </View>
      <tab.List />
    </BarPage>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: spacing.xs, padding: layout.pagePadding },
  other: { borderColor: 'transparent', backgroundColor: firstLevelTheme.border },
});
