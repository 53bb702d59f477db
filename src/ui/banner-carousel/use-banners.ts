import { useEffect, useEffectEvent, useState } from 'react';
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
export function useBanners(
  tagId: BannerTagId | undefined,
  refreshKey: unknown,
  onLoadEnd?: (loaded: boolean) => void,
) {
  const [banners, setBanners] = useState<BannerItem[]>();
  const tellEnd = useEffectEvent((loaded: boolean) => onLoadEnd?.(loaded));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new key asks for a new list
  useEffect(() => {
    if (!tagId) return;
    let current = true;

    async function load(tag: BannerTagId) {
      const answer = await fetchBannerList(tag).catch(() => undefined);
      if (!current) return;
      setBanners((last = []) => answer?.list.map(toBannerItem) ?? last);
      tellEnd(answer !== undefined);
    }

    load(tagId);
    return () => {
      current = false;
    };
  }, [tagId, refreshKey]);

  return banners;
}
