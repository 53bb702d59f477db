/*
 * Lays out the circle tab as one scroll view, with the status band and the floating ball drawn
 * over it. The scroll hook ties the parts together: it takes the tops of panel, tabs and feed from
 * their `onLayout`, tells the feed through its ref what is shown, and gives the band its offset
 * and pinned state. A pull reaches the nearby stores and the feed through their refs, as they load
 * their own data, and the ranking through its hook. A tab change travels as state and makes the
 * feed start anew.
 */
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openPage } from '@/core/navigation/open-page';
import { useRole } from '@/core/navigation/role-context';
import { commonRoutes, postRoute } from '@/core/navigation/routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import type { CircleFeedItem } from '@/features/circle/feed/feed-item';
import {
  type RecommendationHandle,
  RecommendationSection,
} from '@/features/circle/feed/recommendation-section';
import { CircleTextTabs } from '@/features/circle/look/circle-text-tabs';
import {
  c,
  circleLayout,
  circleTypography,
  FEED_TABS,
  type FeedTab,
  type NearbyKind,
} from '@/features/circle/look/circle-tokens';
import { NEARBY_KINDS } from '@/features/circle/nearby/nearby-kinds';
import {
  NearbyStoresSection,
  type SectionHandle,
} from '@/features/circle/nearby/nearby-stores-section';
import { InlineFloatingBall } from '@/features/circle/publish-ball/inline-floating-ball';
import { OrderRankingSection } from '@/features/circle/ranking/order-ranking-section';
import { useDroneOrderRank } from '@/features/circle/ranking/use-drone-order-rank';
import { MERCHANT_KINDS } from '@/features/stores/merchant-kinds';
import { useAppHeight } from '@/platform/app-frame';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { BannerTagId } from '@/services/api/ad-banner';
import type { NearbyServiceItem } from '@/services/api/store';
import { useCityLocator } from '@/services/location/use-city-locator';
import { BannerCarousel } from '@/ui/banner-carousel';
import { BoundedRefreshScrollView } from '@/ui/bounded-refresh';
import { Heading } from '@/ui/heading';
import { LightStatusBar } from '@/ui/page-frame/light-status-bar';
import { layout } from '@/ui/theme';
import { PINNED_TABS_HEIGHT, StatusBand } from './status-band';
import { useCircleLayout } from './use-circle-layout';
import { useCircleScroll } from './use-circle-scroll';
import { useWorkProgress } from './use-work-progress';

/** A shorter pull would look as if nothing had happened. */
const MIN_REFRESH_MS = 500;

/** The tab where the community meets, for both roles. */
export function UserCirclePage() {
  const role = useRole();
  const { top, bottom } = useSafeAreaInsets();
  // Sets the least height of the feed. With a height of 800, an inset of 44 and an `endSpace` of
  // 100 it is 800 - 44 - 52 - 100 = 604. Together with the panel's bottom padding that fills the
  // view below the pinned tabs, so `returnToFeedStart` can reach its target even when a tab has no
  // posts.
  const height = useAppHeight();
  const { contentWidth, feedCardWidth } = useCircleLayout();
  /** The tab bar lies over the page. */
  const endSpace = layout.tabBarHeight + bottom + 16;
  const [activeTab, setActiveTab] = useState<FeedTab>('recommend');
  const stores = useRef<SectionHandle>(null);
  const feed = useRef<RecommendationHandle>(null);
  const scroll = useCircleScroll(feed);
  const ranking = useDroneOrderRank(role);
  // The feed uses `adcode` on the local tab alone, so a city found late restarts that tab's posts
  // but not the recommended ones.
  const { lng, lat, adcode } = useCityLocator();
  const askProgress = useWorkProgress(role);
  const guard = useNavigationGuard();

  // Used by the tabs in the page and by those in the band, so both act alike. Only someone past
  // the feed's start is moved: with the panel at 400, the feed at 900 within it and an inset of
  // 44, that start is 400 + 900 - 44 - 52 = 1204, which leaves the first posts just below the
  // band.
  function changeTab(tab: FeedTab) {
    setActiveTab(tab);
    scroll.returnToFeedStart();
  }

  async function refresh() {
    // Started before the requests, so that both run side by side: loading for 200 ms ends the pull
    // after 500 ms, loading for 900 ms ends it after 900 ms.
    const shown = new Promise((end) => setTimeout(end, MIN_REFRESH_MS));
    // A part tells of its failure by completing with `false`; a rejection would skip the wait
    // below and go to the caller. A section whose ref is still empty gives `undefined`, as
    // `askProgress` does, and neither makes the pull fail.
    const loaded = await Promise.all([
      ranking.refresh(),
      stores.current?.refresh(),
      feed.current?.refresh(),
      askProgress(),
    ]);
    await shown;
    return !loaded.includes(false);
  }

  // Stays one function, so that the cards aren't drawn anew with the page.
  const openCard = useCallback(
    ({ id, hasVideo }: CircleFeedItem) =>
      guard(() => {
        // Sent within the guarded callback, so a press counts only when the guard lets it run.
        const action = { action: 'click', dynamic_id: id };
        trackEventData(AnalyticsEvent.CircleDynamicInteraction, action);
        openPage(postRoute(id, hasVideo));
      }),
    [guard],
  );

  const openRanking = () =>
    guard(() => {
      trackEventData(AnalyticsEvent.CircleRankingClick, { page_from: 'user_circle' });
      openPage(commonRoutes.circleRanking);
    });

  const enterStore = ({ merchantId }: NearbyServiceItem, kind: NearbyKind) =>
    guard(() => {
      // The kind decides both the event and, by its `serviceType`, which profile page opens. A new
      // kind therefore needs an entry in `NEARBY_KINDS` whose `serviceType` is a key of
      // `MERCHANT_KINDS`.
      const { event, serviceType } = NEARBY_KINDS[kind];
      trackEventData(event, { action: 'enter_store', store_id: merchantId });
      openPage(MERCHANT_KINDS[serviceType].toProfile(merchantId));
    });

  // `onLayout` gives a place within the direct parent. The panel is measured in the scrolled
  // content, the tabs and the feed in the panel, and `useCircleScroll` adds them up on that
  // footing. Another view wrapped round one of them would shift where the feed is thought to
  // start. The band follows the scroll view because later siblings are drawn on top.
  return (
    <View style={styles.page}>
      <LightStatusBar />
      <BoundedRefreshScrollView
        {...scroll.events}
        contentContainerStyle={styles.content}
        onRefresh={refresh}
        ref={scroll.scroller}
        refreshBackgroundColor={c.shell}
        refreshTopInset={top}
        refreshVariant="dark"
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
      >
        <View style={[styles.banner, { paddingTop: top + 8 }]}>
          <BannerCarousel
            tagId={role === 'pilot' ? BannerTagId.PILOT_CIRCLE : BannerTagId.USER_CIRCLE}
            width={contentWidth}
          />
        </View>
        <View
          onLayout={scroll.keepTop('panel')}
          style={[styles.panel, { paddingBottom: endSpace }]}
        >
          <View style={styles.ranking}>
            <OrderRankingSection
              error={ranking.error}
              items={ranking.items}
              loading={ranking.loading}
              onAvatarPress={({ userId }) =>
                guard(() => openPage(commonRoutes.userHomepage(userId)))
              }
              onRetry={ranking.reload}
              onViewMorePress={openRanking}
              role={role}
            />
          </View>
          <NearbyStoresSection lat={lat} lng={lng} onEnterPress={enterStore} ref={stores} />
          <Heading style={styles.heading} title="圈内动态" />
          <View onLayout={scroll.keepTop('tabs')} style={styles.tabs}>
            <CircleTextTabs activeKey={activeTab} onChange={changeTab} tabs={FEED_TABS} />
          </View>
          <View
            onLayout={scroll.keepTop('feed')}
            // A tab with few posts leaves the page as long as it was.
            style={{ minHeight: height - top - PINNED_TABS_HEIGHT - endSpace }}
          >
            <RecommendationSection
              activeTab={activeTab}
              cardWidth={feedCardWidth}
              cityCode={adcode}
              isEndNear={scroll.isEndNear}
              onCardPress={openCard}
              ref={feed}
            />
          </View>
        </View>
      </BoundedRefreshScrollView>
      <StatusBand
        activeTab={activeTab}
        isPinned={scroll.isPinned}
        offset={scroll.offset}
        onTabChange={changeTab}
      />
      <InlineFloatingBall />
    </View>
  );
}

/**
 * The panel clips its children, as the ranking at its top has a background of its own that would
 * otherwise cover the rounded corners.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: c.shell },
  scroll: { backgroundColor: c.shell },
  content: { flexGrow: 1 },
  banner: { paddingHorizontal: circleLayout.pagePadding },
  panel: {
    flexGrow: 1,
    marginTop: circleLayout.bannerToPanelGap,
    overflow: 'hidden',
    borderTopLeftRadius: circleLayout.whitePanelRadius,
    borderTopRightRadius: circleLayout.whitePanelRadius,
    backgroundColor: c.bg,
  },
  ranking: { padding: circleLayout.pagePadding, backgroundColor: c.card },
  heading: {
    ...circleTypography.sectionTitle,
    paddingTop: circleLayout.pagePadding,
    paddingHorizontal: circleLayout.pagePadding,
    color: c.text,
    backgroundColor: c.card,
  },
  tabs: { minHeight: 48, paddingHorizontal: circleLayout.pagePadding, backgroundColor: c.card },
});
