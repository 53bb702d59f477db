/*
 * Shows the person's published posts or drafts under two tabs, with a button in the bar that opens
 * the publish route. The list of the chosen tab is the one that is mounted, so a switch drops the
 * other's state.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { commonRoutes } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { IconButton } from '@/ui/icon-button';
import { BarPage } from '@/ui/page-frame/bar-page';
import { chips } from '@/ui/tabs/looks';
import { Tabs } from '@/ui/tabs/tabs';
import { firstLevelTheme, layout } from '@/ui/theme';
import { DraftList } from './draft-list';
import { PublishedList } from './published-list';

/**
 * `as const` keeps the keys as literal types, from which the state below takes its type. The page
 * tests for 'published' and shows the drafts for any other key, so a third tab needs a branch of
 * its own.
 */
const TABS = [
  { key: 'published', label: '已发布' },
  { key: 'drafts', label: '草稿箱' },
] as const;

/** The person's own posts and drafts. */
export function PostPublishPage() {
  const [tab, setTab] = useState<(typeof TABS)[number]['key']>('published');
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
      <Tabs activeKey={tab} look={chips} onChange={setTab} scrolls styles={styles} tabs={TABS} />
      {tab === 'published' ? <PublishedList /> : <DraftList />}
    </BarPage>
  );
}

const styles = StyleSheet.create({ bar: { padding: layout.pagePadding } });
