import { View } from 'react-native';
import { useRole } from '@/core/navigation/role-context';
import type { Announcements } from '@/features/home/announcements/use-announcements';
import {
  AnnouncementNotice,
  BannerCarousel,
  resolveHomeBannerTagId,
} from '@/features/home/home-shell';
import type { HomeMainTab } from '@/features/home/home-shell/home-main-tab';
import { homeShellStyles } from '@/features/home/home-shell/home-shell-styles';
import { useAppWidth } from '@/platform/app-frame';
import { layout } from '@/ui/theme';
import type { BannerRefresh } from './use-banner-refresh';

interface HomeHeroProps {
  mainTab: HomeMainTab;
  announcements: Announcements;
  bannerRefresh: BannerRefresh;
}

/** The dark band below the header: the banners of the tab, and on the first one the announcements. */
export function HomeHero({ mainTab, announcements, bannerRefresh }: HomeHeroProps) {
  const tagId = resolveHomeBannerTagId(useRole(), mainTab);
  const width = useAppWidth() - 2 * layout.pagePadding;
  const { items, isLoaded } = announcements;
  return (
    <View style={homeShellStyles.hero}>
      <View style={homeShellStyles.heroBanner}>
        <BannerCarousel {...bannerRefresh} key={tagId} tagId={tagId} width={width} />
      </View>
      {/* Holds its place until it is known whether there is any. */}
      {mainTab === 'discover' && (items.length > 0 || !isLoaded) && (
        <View style={homeShellStyles.heroNotice}>
          {items.length > 0 && <AnnouncementNotice items={items} />}
        </View>
      )}
    </View>
  );
}
