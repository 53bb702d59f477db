import type { OperationRelatedForm } from '@/services/api/drone-order';

/** What the conditions page answers: every question has its answer, and the photos their object keys. */
export interface OperationData extends OperationRelatedForm {
  /** Photos of where the crew would eat and sleep. */
  accommodationImages: string[];
  sceneImages: string[];
}

declare module '@/core/navigation/route-params' {
  interface RouteAnswers {
    '/user/create-order/operation-related': OperationData;
  }
}
