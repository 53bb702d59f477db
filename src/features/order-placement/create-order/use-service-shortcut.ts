import { useAfterOpening } from '@/platform/after-opening';
import type { OrderRouteParams } from './order-form-state';
import type { WantedCategory } from './use-supplying-pages';

/** Shortcuts to a service open its page by themselves, above the form. */
export function useServiceShortcut(
  { openServiceSelector, serviceCategoryName, serviceCategoryIndex = '' }: OrderRouteParams,
  openSelectService: (wanted: WantedCategory) => void,
) {
  useAfterOpening(() => {
    if (openServiceSelector !== '1') return;
    openSelectService({
      categoryName: serviceCategoryName,
      categoryIndex: /^\d+$/.test(serviceCategoryIndex) ? Number(serviceCategoryIndex) : undefined,
    });
  });
}
