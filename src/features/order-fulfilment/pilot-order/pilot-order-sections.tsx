/*
 * Stacks the cards of an order from top to bottom and lets its status decide which of them show.
 * The order is first brought into the shape that the shared cards read, and the predicates from
 * pilot-sections are then asked card by card. The service and remark cards are rendered in every
 * status.
 */
import type { ReactNode } from 'react';
import { ContractCard } from '@/features/order-fulfilment/detail-cards/contract-card';
import { JobConditionsCard } from '@/features/order-fulfilment/detail-cards/job-conditions-card';
import { OrderDetailCard } from '@/features/order-fulfilment/detail-cards/order-detail-card';
import { PilotUserCard } from '@/features/order-fulfilment/detail-cards/pilot-user-card';
import { RemarkCard } from '@/features/order-fulfilment/detail-cards/remark-card';
import { ServiceCard } from '@/features/order-fulfilment/detail-cards/service-card';
import { WorkSceneCard } from '@/features/order-fulfilment/detail-cards/work-scene-card';
import { extractImageUrls } from '@/features/order-fulfilment/order-formatters';
import { getPilotOrderStatusConfig } from '@/features/order-fulfilment/order-status';
import {
  shouldShowAcceptTime,
  shouldShowBill,
  shouldShowConditions,
  shouldShowContract,
  shouldShowOrderInfo,
  shouldShowServicePrice,
  shouldShowUser,
  shouldShowWorkScene,
  toSharedOrderDetail,
} from '@/features/order-fulfilment/pilot-sections';
import type { DroneOrderDetail } from '@/services/api/drone-order';

/**
 * The caller renders the bills, so this component needs to know nothing of their buttons; they are
 * dropped in a status that shows no bill.
 */
interface PilotOrderSectionsProps {
  order: DroneOrderDetail;
  /** Stands between the service and the conditions. */
  bills: ReactNode;
}

/** The cards that the pilot sees of an order in its status. */
export function PilotOrderSections({ order, bills }: PilotOrderSectionsProps) {
  const { user, remark, contractUrl } = order;
  const detail = toSharedOrderDetail(order);
  const statusConfig = getPilotOrderStatusConfig(order.status);
  // The predicates take this key and not the raw `order.status`.
  const status = statusConfig.key;
  // Read once for two uses: the number of images helps to decide whether the scene card shows, and
  // the list fills it.
  const sceneImages = extractImageUrls(order.workSceneImages);
  return (
    <>
      <OrderDetailCard
        contactPerson={shouldShowUser(status) && user && <PilotUserCard user={user} />}
        detail={detail}
        showAcceptTime={shouldShowAcceptTime(status)}
        showOrderInfo={shouldShowOrderInfo(status)}
        statusConfig={statusConfig}
      />
      <ServiceCard detail={detail} showPrice={shouldShowServicePrice(status)} />
      {shouldShowBill(status) && bills}
      {shouldShowConditions(status) && <JobConditionsCard detail={detail} />}
      <RemarkCard remark={remark} />
      {shouldShowWorkScene(status, sceneImages.length) && (
        <WorkSceneCard images={sceneImages} showWhenEmpty />
      )}
      {shouldShowContract(status, contractUrl) && (
        <ContractCard detail={detail} uiStatus={status} />
      )}
    </>
  );
}
