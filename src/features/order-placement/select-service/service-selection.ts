import type { CustomSpecSnap } from '@/services/api/drone-order';

/** What the service page answers. */
export interface ServiceSelection {
  serviceItemId: string;
  /** May be empty. */
  categoryName: string;
  itemName: string;
  specs: CustomSpecSnap[];
}

declare module '@/core/navigation/route-params' {
  interface RouteAnswers {
    '/user/create-order/select-service': ServiceSelection;
  }
}
