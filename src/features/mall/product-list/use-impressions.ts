import { useCallback, useRef } from 'react';
import type { ViewToken } from 'react-native';
import { useScreenAround } from '@/core/navigation/screen-around';
import type { SceneProductItem } from '@/features/mall/machines/items';
import { useNewest } from '@/hooks/use-newest';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';

/** Gives what a list is to call with the cards in view. Each product is reported once. */
export function useImpressions() {
  const screen = useNewest(useScreenAround());
  const seen = useRef(new Set<string>());

  // A list fails when it is given another function later.
  return useCallback(({ viewableItems }: { viewableItems: ViewToken<SceneProductItem>[] }) => {
    if (screen.current?.isFocused() === false) return;
    for (const { item } of viewableItems) {
      if (seen.current.has(item.productId)) continue;
      seen.current.add(item.productId);
      trackEventData(AnalyticsEvent.ProductListImpression, {
        product_id: item.productId,
        title: item.name,
      });
    }
  }, []);
}
