import type { GivenParams } from '@/core/navigation/use-route-params';
import type { OperationData } from '@/features/order-placement/operation-related/operation-data';
import type { CustomSpecSnap } from '@/services/api/drone-order';
import type { AppointmentResult } from '@/ui/appointment-time-picker/appointment-result';

/** The order while it is put together. Texts are empty until their piece is chosen. */
export interface CreateOrderFormState {
  flyerId: string;
  flyerName: string;
  /** Object key or address. */
  flyerAvatar: string;
  /** As the form and the contract show it, like the address. */
  serviceDisplay: string;
  serviceItemId: string;
  selectedSpecs: CustomSpecSnap[];
  addressId: string;
  addressDisplay: string;
  timeText: string;
  timeResult?: AppointmentResult;
  /** Who names the price. */
  pricingMode: 'flyer' | 'user';
  /** Yuan, as typed. */
  userPrice: string;
  /** Object key of the picture. */
  userSignature: string;
  operationData?: OperationData;
}

export type OrderRouteParams = GivenParams<'/user/create-order'>;

export const NO_FLYER = { flyerId: '', flyerName: '不指定', flyerAvatar: '' } as const;

/** An empty form, but for the pilot from whom the user comes. */
export function startOrderForm({
  preselectedFlyerId: flyerId,
  preselectedFlyerName: flyerName = '',
  preselectedFlyerAvatar: flyerAvatar = '',
}: OrderRouteParams): CreateOrderFormState {
  return {
    ...(flyerId ? { flyerId, flyerName, flyerAvatar } : NO_FLYER),
    serviceDisplay: '',
    serviceItemId: '',
    selectedSpecs: [],
    addressId: '',
    addressDisplay: '',
    timeText: '',
    pricingMode: 'flyer',
    userPrice: '',
    userSignature: '',
  };
}
