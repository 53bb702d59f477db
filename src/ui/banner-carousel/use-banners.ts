import { useEffect, useState } from 'react';
import {
  type BannerItem,
  type BannerTagId,
  fetchBannerList,
  toBannerItem,
} from '@/services/api/ad-banner';

/**
 * The server's banners of a place. They stay while newer ones load, and when that fails. Nothing
 * until it is known whether there are any.
 */
export function useBanners(tagId: BannerTagId | undefined, refreshKey: unknown) {
  const [banners, setBanners] = useState<BannerItem[]>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new key asks for a new list
  useEffect(() => {
    if (!tagId) return;
    let current = true;
    fetchBannerList(tagId).then(
      ({ list }) => current && setBanners(list.map(toBannerItem)),
      () => current && setBanners((last = []) => last),
    );
    return () => {
      current = false;
    };
  }, [tagId, refreshKey]);

  return banners;
}
