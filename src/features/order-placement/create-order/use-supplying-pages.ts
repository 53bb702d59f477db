/*
 * Turns a visit to another page into a change of the form: each function asks a page, waits,
 * translates the answer into form fields and passes them to change. Nothing is stored here. The
 * chosen pilot and the operation data travel along as params, so their pages receive what the form
 * already holds.
 */
import { HOME_ROUTES, PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { useAskPage } from '@/core/navigation/use-ask-page';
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
  const ask = useAskPage();

  return {
    async openSelectService({ categoryName, categoryIndex }: WantedCategory = {}) {
      const service = await ask({
        pathname: HOME_ROUTES.selectService.path,
        params: { categoryName: categoryName || undefined, categoryIndex },
      });
      if (!service) return;
      // Text, id and specs change in one step, so they always belong to the same service.
      change({
        serviceDisplay: joinTexts(' · ', service.categoryName, service.itemName),
        serviceItemId: service.serviceItemId,
        selectedSpecs: service.specs,
      });
    },

    async openSelectFlyer() {
      const flyer = await ask({
        pathname: HOME_ROUTES.selectFlyer.path,
        params: flyerId
          ? {
              currentFlyerId: flyerId,
              currentFlyerName: flyerName,
              currentFlyerAvatar: flyerAvatar || undefined,
            }
          : undefined,
      });
      // Only undefined leaves the form as it was. Another falsy answer, such as null, means that
      // no pilot is wanted and puts NO_FLYER in, so a plain falsy test would lose that choice.
      if (flyer === undefined) return;
      change(
        flyer
          ? { flyerId: flyer.id, flyerName: flyer.name, flyerAvatar: flyer.avatarUrl ?? '' }
          : NO_FLYER,
      );
    },

    async openSelectAddress() {
      const selection = await ask({
        pathname: PROFILE_ROUTES.addressManage.path,
      });
      if (!selection) return;
      const { addressId, provinceName, cityName, districtName, address } = selection;
      change({
        addressId: String(addressId),
        addressDisplay: joinTexts(' ', provinceName, cityName, districtName, address),
      });
    },

    async openOperationRelated() {
      // The data goes out as JSON text but comes back as an object; without data the param stays
      // undefined.
      const answer = await ask({
        pathname: HOME_ROUTES.operationRelated.path,
        params: { initialData: operationData && JSON.stringify(operationData) },
      });
      if (answer) change({ operationData: answer });
    },
  };
}

/**
 * Empty and missing parts are dropped before joining, so no mark is left dangling: 'A', undefined
 * and 'B' with a space give 'A B'.
 */
function joinTexts(mark: string, ...texts: (string | undefined)[]): string {
  return texts.filter(Boolean).join(mark);
}
