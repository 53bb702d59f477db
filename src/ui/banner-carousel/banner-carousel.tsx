import { useRef } from 'react';
import { View } from 'react-native';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import type { BannerItem, BannerTagId } from '@/services/api/ad-banner';
import { layout } from '@/ui/theme';
import { BannerPage } from './banner-page';
import { BANNER_SCENES } from './banner-positions';
import { EndlessPages } from './endless-pages';
import { openBanner } from './open-banner';
import { useBanners } from './use-banners';

interface BannerCarouselProps {
  width: number;
  /** The place whose banners the server gives. */
  tagId?: BannerTagId;
  /** Shown when there is no `tagId`. */
  data?: BannerItem[];
  /** Each change loads the banners again. */
  refreshKey?: unknown;
  /** Told whether a load succeeded, unless a later one takes its place. */
  onLoadEnd?: (loaded: boolean) => void;
  contentFit?: 'cover' | 'contain';
}

export function BannerCarousel({
  width,
  tagId,
  data = [],
  refreshKey,
  onLoadEnd,
  contentFit = 'cover',
}: BannerCarouselProps) {
  const loaded = useBanners(tagId, refreshKey, onLoadEnd);
  const banners = (tagId ? loaded : data) ?? [];
  const seen = useRef(new Set<string>());
  const guard = useNavigationGuard();

  const scene = tagId && BANNER_SCENES[tagId];
  const report = (action: 'click' | 'impression', { id, title }: BannerItem) => {
    if (scene) trackEventData(AnalyticsEvent.AdInteraction, { action, title, ad_id: id, scene });
  };

  const countImpression = (index: number) => {
    const banner = banners[index];
    if (!banner || !scene || seen.current.has(banner.id)) return;
    seen.current.add(banner.id);
    report('impression', banner);
  };

  const press = (banner: BannerItem) =>
    guard(() => {
      report('click', banner);
      openBanner(banner);
    });

  const height = width / layout.bannerAspectRatio;
  // Their place is kept until it is known whether there are any, or the page below would jump.
  if (tagId && !loaded) return <View style={{ height }} />;
  if (banners.length === 0) return null;
  return (
    <EndlessPages
      count={banners.length}
      height={height}
      onSettle={countImpression}
      renderPage={(index, shown) => (
        <BannerPage
          banner={banners[index]}
          contentFit={contentFit}
          onPress={() => press(banners[index])}
          shown={shown}
        />
      )}
      width={width}
    />
  );
}
