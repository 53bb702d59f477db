/*
 * Makes the handler that opens a brand's page and records from which list it was pressed. Both
 * steps stand inside the guard, so that a double press neither counts nor opens twice.
 */
import { useCallback } from 'react';
import { openPage } from '@/core/navigation/open-page';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import type { Brand } from './brands';

export function useOpenBrand(source: 'hot_list' | 'brand_list') {
  const guard = useNavigationGuard();
  return useCallback(
    ({ id, name, logoUrl }: Brand) =>
      guard(() => {
        trackEventData(AnalyticsEvent.MallBrandClick, { source, brand_name: name });
        // All parameters come from the pressed brand; nothing is fetched first.
        openPage({
          pathname: MALL_ROUTES.brandDetail.path,
          params: { brandId: id, brandLogo: logoUrl, brandName: name },
        });
      }),
    [guard, source],
  );
}
