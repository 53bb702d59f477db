/*
 * Lays out a home as a header that stays in place above one scroll view with the banners and the
 * content of the chosen tab. The chosen tab is kept here and decides both what is shown and what a
 * pull loads again. The region belongs to the parent, which passes it in and receives a picked one
 * through `onRegionPick`. The news list has no scrolling of its own here, so this frame tells it
 * when the end is near.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { commonRoutes } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import type { HomeRegion } from '@/features/home/home-region';
import { CaacExamSection, NewsSection, useAnnouncements } from '@/features/home/home-shell';
import type { HomeMainTab } from '@/features/home/home-shell/home-main-tab';
import { homeShellStyles } from '@/features/home/home-shell/home-shell-styles';
import type { NewsSectionHandle } from '@/features/home/news/news-section';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { useCityLocator } from '@/services/location/use-city-locator';
import { BoundedRefreshScrollView } from '@/ui/bounded-refresh';
import { useScrollEnd } from '@/ui/paged-list';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { HomeHeader } from './home-header';
import { HomeHero } from './home-hero';
import { useBannerRefresh } from './use-banner-refresh';
import { usePickRegion } from './use-pick-region';

interface HomeFrameProps {
  region: HomeRegion;
  onRegionPick: (region: HomeRegion) => void;
  /** Name of the first tab. */
  discoverLabel?: string;
  /** What the first tab shows. */
  discover: ReactNode;
  /** For a pull there; completes with `false` when something wasn't loaded. */
  refreshDiscover: () => Promise<boolean>;
}

const SCROLL_EVENT_MS = 200;
/** So many points before the end, the next news are asked for. */
const NEXT_PAGE_DISTANCE = 300;

/** What the homes of both roles have in common: all but their first tab's own content. */
export function HomeFrame({
  region,
  onRegionPick,
  discoverLabel,
  discover,
  refreshDiscover,
}: HomeFrameProps) {
  const [mainTab, setMainTab] = useState<HomeMainTab>('discover');
  const { bannerRefresh, refreshBanners } = useBannerRefresh();
  // `currentLocation` fills the header just while `region.city` is empty, so a picked city isn't
  // replaced by the device's.
  const { currentLocation, reload: locateAgain } = useCityLocator();
  const announcements = useAnnouncements();
  const scroller = useRef<ScrollView>(null);
  // Null while another tab is shown, as the list is mounted for the news tab alone; hence the `?.`
  // at its calls.
  const news = useRef<NewsSectionHandle>(null);
  const { bottom } = useSafeAreaInsets();
  const openOnce = useOpenOnce();
  // The parent gets the region first and the jump follows a frame later, so the new content can be
  // rendered before the scroll.
  const pickRegion = usePickRegion(region, (picked) => {
    onRegionPick(picked);
    requestAnimationFrame(scrollToTop);
  });
  const { events, isEndNear } = useScrollEnd(NEXT_PAGE_DISTANCE, (place) => {
    if (place.isEndNear) news.current?.loadMore();
  });

  // The empty dependency list reports this once per mount; `usePickRegion` reports the manual way.
  useEffect(() => {
    trackEventData(AnalyticsEvent.HomeLocationTrigger, { method: 'auto' });
  }, []);

  const scrollToTop = () => scroller.current?.scrollTo({ y: 0, animated: false });

  // The tabs share one scroll view, so without the jump a new tab would open at the offset of the
  // last one.
  function changeMainTab(tab: HomeMainTab) {
    setMainTab(tab);
    scrollToTop();
  }

  /** By tab; the pull fails when what the tab shows wasn't loaded. */
  async function refresh() {
    // The pull waits for both, but the value of the news alone is its result.
    if (mainTab === 'news') {
      const [loaded] = await Promise.all([news.current?.refresh(), announcements.refresh()]);
      return loaded;
    }
    // Started before the branch because both remaining tabs need it. The exam tab has nothing else
    // to load and returns this promise; the first tab doesn't wait for it, so its result there is
    // that of `refreshDiscover`.
    const banners = refreshBanners();
    if (mainTab === 'caac') return banners;
    const [loaded] = await Promise.all([refreshDiscover(), announcements.refresh(), locateAgain()]);
    return loaded;
  }

  return (
    <View style={homeShellStyles.root}>
      <HomeHeader
        discoverLabel={discoverLabel}
        mainTab={mainTab}
        onMainTabChange={changeMainTab}
        onPlacePress={pickRegion}
        place={region.city || currentLocation}
      />
      <BoundedRefreshScrollView
        {...events}
        contentContainerStyle={[
          homeShellStyles.scrollContent,
          { paddingBottom: layout.tabBarHeight + bottom + spacing.xl },
        ]}
        onRefresh={refresh}
        ref={scroller}
        refreshBackgroundColor={firstLevelTheme.chrome}
        scrollEventThrottle={SCROLL_EVENT_MS}
        showsVerticalScrollIndicator={false}
        style={homeShellStyles.scroll}
      >
        <HomeHero announcements={announcements} bannerRefresh={bannerRefresh} mainTab={mainTab} />
        <View style={homeShellStyles.contentSheet}>
          {mainTab === 'discover' && discover}
          {mainTab === 'caac' && <CaacExamSection />}
          {mainTab === 'news' && (
            <NewsSection
              isEndNear={isEndNear}
              onArticlePress={(id) => openOnce(commonRoutes.newsDetail(id))}
              ref={news}
            />
          )}
        </View>
      </BoundedRefreshScrollView>
    </View>
  );
}
