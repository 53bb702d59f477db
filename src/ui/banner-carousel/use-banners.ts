import { useEffect, useState } from 'react';
import {
  type BannerItem,
  type BannerTagId,
  fetchBannerList,
  toBannerItem,
} from '@/services/api/ad-banner';

const NONE: BannerItem[] = [];

/** The server's banners of a place. They stay while newer ones load, and when that fails. */
export function useBanners(tagId: BannerTagId | undefined, refreshKey: unknown): BannerItem[] {
  const [banners, setBanners] = useState(NONE);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new key asks for a new list
  useEffect(() => {
    if (!tagId) return;
    let current = true;
    fetchBannerList(tagId).then(
      ({ list }) => current && setBanners(list.map(toBannerItem)),
      () => {},
    );
    return () => {
      current = false;
    };
  }, [tagId, refreshKey]);

  return banners;
}
