import { type NativeStackNavigationProp, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAfterOpening } from '@/platform/after-opening';
import type { OrderRouteParams } from './order-form-state';
import type { WantedCategory } from './use-supplying-pages';

/** Shortcuts to a service open its page by themselves, above the form. */
export function useServiceShortcut(
  params: OrderRouteParams,
  openSelectService: (wanted: WantedCategory) => void,
) {
  const [{ openServiceSelector, serviceCategoryName, serviceCategoryIndex = '' }] =
    useState(params);
  const page = useNavigation<NativeStackNavigationProp<Record<string, OrderRouteParams>>>();

  // Whoever comes back to the form after a reload must not be sent to the services again.
  const forgetShortcut = useEffectEvent(() => {
    if (openServiceSelector) page.setParams({ openServiceSelector: undefined });
  });
  useEffect(() => forgetShortcut(), []);

  useAfterOpening(() => {
    if (openServiceSelector !== '1') return;
    openSelectService({
      categoryName: serviceCategoryName,
      categoryIndex: /^\d+$/.test(serviceCategoryIndex) ? Number(serviceCategoryIndex) : undefined,
    });
  });
}
