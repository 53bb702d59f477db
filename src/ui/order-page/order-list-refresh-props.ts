import type { ComponentProps } from 'react';
import { commerce } from '@/ui/commerce';
import type { PaginatedFlatList } from '@/ui/paged-list';

/** Every list of orders refreshes alike, and so does the page of one. */
export const ORDER_LIST_REFRESH_PROPS = {
  refreshBackgroundColor: commerce.pageBg,
  refreshDensity: 'compact',
  refreshVariant: 'light',
  refreshTopInset: 0,
  refreshLabels: {
    idle: '下拉更新订单',
    armed: '松开同步',
    refreshing: '正在同步订单',
    done: '订单已更新',
  },
} as const satisfies ComponentProps<typeof PaginatedFlatList>['boundedRefreshProps'];
