import { useRef, useState } from 'react';

export type BannerRefresh = ReturnType<typeof useBannerRefresh>['bannerRefresh'];

/** `refreshBanners` loads the banners that get `bannerRefresh` again, and gives whether that went well. */
export function useBannerRefresh() {
  const [refreshKey, setRefreshKey] = useState(0);
  const endRefresh = useRef<(loaded: boolean) => void>(undefined);
  const onLoadEnd = (loaded: boolean) => endRefresh.current?.(loaded);

  function refreshBanners() {
    setRefreshKey((key) => key + 1);
    return new Promise<boolean>((end) => {
      endRefresh.current = end;
    });
  }

  return { bannerRefresh: { refreshKey, onLoadEnd }, refreshBanners };
}
