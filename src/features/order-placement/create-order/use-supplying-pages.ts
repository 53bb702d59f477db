import { useNavigation } from 'expo-router';
import { createRouteResult } from '@/core/navigation/route-result';
import { useHomeNav, useProfileNav } from '@/core/navigation/use-screen-nav';
import type { OperationData } from '@/features/order-placement/operation-related/operation-data';
import type { FlyerSelection } from '@/features/order-placement/select-flyer/flyer-selection';
import type { ServiceSelection } from '@/features/order-placement/select-service/service-selection';
import type { AddressSelection } from '@/features/profile/address-book/address-selection';
import { type CreateOrderFormState, NO_FLYER } from './order-form-state';

export interface WantedCategory {
  categoryName?: string;
  categoryIndex?: number;
}

/** Opens the pages that supply a piece of the order, and lands the piece when its page answers. */
export function useSupplyingPages(
  { flyerId, flyerName, flyerAvatar, operationData }: CreateOrderFormState,
  change: (part: Partial<CreateOrderFormState>) => void,
) {
  const navigation = useNavigation();
  const homeNav = useHomeNav();
  const profileNav = useProfileNav();

  function ask<Answer>(
    open: (resultId: string) => void,
    toPart: (answer: Answer) => Partial<CreateOrderFormState>,
  ) {
    // The second press of a double tap comes while the page is already on its way.
    if (!navigation.isFocused()) return;
    const { id, completion } = createRouteResult<Answer>();
    open(id);
    // Fails when the page is left without an answer.
    completion.then(
      (answer) => change(toPart(answer)),
      () => {},
    );
  }

  return {
    openSelectService: ({ categoryName, categoryIndex }: WantedCategory = {}) =>
      ask<ServiceSelection>(
        (resultId) =>
          homeNav.pushWithParams('selectService', {
            resultId,
            categoryName: categoryName || undefined,
            categoryIndex,
          }),
        (service) => ({
          serviceDisplay: joinTexts(' · ', service.categoryName, service.itemName),
          serviceItemId: service.serviceItemId,
          selectedSpecs: service.specs,
        }),
      ),

    openSelectFlyer: () =>
      ask<FlyerSelection | null>(
        (resultId) =>
          homeNav.pushWithParams('selectFlyer', {
            resultId,
            ...(flyerId && {
              currentFlyerId: flyerId,
              currentFlyerName: flyerName,
              currentFlyerAvatar: flyerAvatar || undefined,
            }),
          }),
        (flyer) =>
          flyer
            ? { flyerId: flyer.id, flyerName: flyer.name, flyerAvatar: flyer.avatarUrl ?? '' }
            : NO_FLYER,
      ),

    openSelectAddress: () =>
      ask<AddressSelection>(
        (resultId) => profileNav.pushWithParams('addressManage', { resultId }),
        ({ addressId, provinceName, cityName, districtName, address }) => ({
          addressId: String(addressId),
          addressDisplay: joinTexts(' ', provinceName, cityName, districtName, address),
        }),
      ),

    openOperationRelated: () =>
      ask<OperationData>(
        (resultId) =>
          homeNav.pushWithParams('operationRelated', {
            resultId,
            initialData: operationData && JSON.stringify(operationData),
          }),
        (answer) => ({ operationData: answer }),
      ),
  };
}

function joinTexts(mark: string, ...texts: (string | undefined)[]): string {
  return texts.filter(Boolean).join(mark);
}
