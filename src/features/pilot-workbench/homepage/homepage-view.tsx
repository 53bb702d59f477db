/*
 * Lays out a loaded homepage: the portrait and a white sheet with summary and tabs scroll, while
 * the header and the bottom bar stay in place over them. The scroll hook supplies the events, the
 * header's state and the test for the end being near, which the reviews use to load more. A pull
 * refreshes the homepage together with the chosen tab. Only the chosen tab is mounted, but the
 * state of the reviews lives here and so outlasts a change of tabs.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppWidth } from '@/platform/app-frame';
import type { PilotHomepage } from '@/services/api/pilot-homepage';
import { BoundedRefreshScrollView } from '@/ui/bounded-refresh';
import { HeroBackground } from '@/ui/page-frame/hero-background';
import { PilotAvatar } from './blocks/pilot-avatar';
import { TabBar } from './blocks/tab-bar';
import { HomepageHeader } from './homepage-header';
import { BOTTOM_BAR_HEIGHT, colors } from './homepage-theme';
import { JobTab } from './job-tab';
import { PilotSummary } from './pilot-summary';
import { ReviewsTab } from './reviews/reviews-tab';
import { useReviews } from './reviews/use-reviews';
import { StickyBottomBar } from './sticky-bottom-bar';
import { useHomepageScroll } from './use-homepage-scroll';
import { WorksTabContent, type WorksTabHandle } from './works/works-tab-content';

const HOMEPAGE_TABS = ['作业相关', '我的作品', '评价'] as const;
type HomepageTab = (typeof HOMEPAGE_TABS)[number];

const HOMEPAGE_REFRESH_LABELS = {
  idle: '下拉刷新主页',
  armed: '松开刷新',
  refreshing: '正在更新主页',
  done: '主页已更新',
} as const;

interface HomepageViewProps {
  id: string;
  homepage: PilotHomepage;
  place: string;
  /** Completes with `false` when it failed. */
  refresh: () => Promise<boolean>;
}

export function HomepageView({ id, homepage, place, refresh }: HomepageViewProps) {
  const [tab, setTab] = useState<HomepageTab>('作业相关');
  const works = useRef<WorksTabHandle>(null);
  // The two hooks need each other. The callback may name the reviews before they are declared
  // because it is to run after this render; called during it, it would throw.
  const scroll = useHomepageScroll(() => reviews.loadMoreAtEnd());
  const reviews = useReviews(id, tab === '评价', scroll.isEndNear);
  const screenWidth = useAppWidth();
  const { bottom } = useSafeAreaInsets();
  const { nickname = '', avatarUrl = '', phone = '' } = homepage;
  // For the title and the summary only. The bottom bar gets the bare nickname, which may be empty.
  const name = nickname || '飞手';

  function chooseTab(chosen: HomepageTab) {
    setTab(chosen);
    // Called on every choice of this tab, even a repeated one, so whether anything has to be
    // loaded is for the reviews hook to decide.
    if (chosen === '评价') reviews.open();
  }

  // A tab answers undefined when it has nothing to refresh: the job tab draws on the homepage
  // record alone, and the works have no handle while they aren't mounted.
  const tabRefreshes: Record<HomepageTab, () => Promise<boolean> | undefined> = {
    作业相关: () => undefined,
    我的作品: () => works.current?.refresh(),
    评价: reviews.refresh,
  };

  async function refreshAll() {
    // Both run at once, and the pull ends with the slower. Only an explicit false counts as a
    // failure, so true and undefined make a success, while true and false make a failure. If one
    // has failed, what the other brought isn't undone.
    const outcomes = await Promise.all([refresh(), tabRefreshes[tab]()]);
    return !outcomes.includes(false);
  }

  return (
    <View style={styles.page}>
      <HeroBackground />
      <BoundedRefreshScrollView
        {...scroll.events}
        contentContainerStyle={styles.content}
        onRefresh={refreshAll}
        refreshBackgroundColor="transparent"
        refreshDensity="compact"
        refreshLabels={HOMEPAGE_REFRESH_LABELS}
        refreshTopInset={scroll.barEnd}
        refreshVariant="dark"
        showsVerticalScrollIndicator={false}
      >
        <PilotAvatar avatarUrl={avatarUrl} />
        <View
          onLayout={scroll.measureSheet}
          style={[styles.sheet, { paddingBottom: BOTTOM_BAR_HEIGHT + bottom }]}
        >
          <PilotSummary homepage={homepage} name={name} place={place} />
          <TabBar active={tab} onChange={chooseTab} tabs={HOMEPAGE_TABS} />
          {tab === '作业相关' && <JobTab homepage={homepage} />}
          {tab === '我的作品' && (
            <WorksTabContent
              pilotId={id}
              ref={works}
              screenWidth={screenWidth}
              scrollNearEnd={scroll.scrollNearEnd}
            />
          )}
          {tab === '评价' && <ReviewsTab {...reviews.view} />}
        </View>
      </BoundedRefreshScrollView>
      <HomepageHeader solid={scroll.headerSolid} title={`${name}的主页`} />
      <StickyBottomBar phone={phone} pilotAvatar={avatarUrl} pilotId={id} pilotName={nickname} />
    </View>
  );
}

/**
 * Both the content and the sheet grow, so that a short tab still fills the screen with white down
 * to its end.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.bg },
  content: { flexGrow: 1 },
  sheet: {
    flexGrow: 1,
    // For the portrait's lower half.
    paddingTop: 68,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
});
