/*
 * Chooses the cards for an order and fills them from `detail`. The status is resolved once, and
 * the same result feeds the main card and the two checks that show or hide the order information
 * and the conditions. The service, remark and scene cards are rendered whatever the status is.
 */
import { JobConditionsCard } from '@/features/order-fulfilment/detail-cards/job-conditions-card';
import { OrderDetailCard } from '@/features/order-fulfilment/detail-cards/order-detail-card';
import { PilotUserCard } from '@/features/order-fulfilment/detail-cards/pilot-user-card';
import { RemarkCard } from '@/features/order-fulfilment/detail-cards/remark-card';
import { ServiceCard } from '@/features/order-fulfilment/detail-cards/service-card';
import { WorkSceneCard } from '@/features/order-fulfilment/detail-cards/work-scene-card';
import { extractImageUrls } from '@/features/order-fulfilment/order-formatters';
import { getPublicOrderStatusConfig } from '@/features/order-fulfilment/order-status';
import {
  shouldShowConditions,
  shouldShowOrderInfo,
} from '@/features/order-fulfilment/user-sections';
import type { DroneOrderDetail } from '@/services/api/drone-order';

/** The cards of an order that its status calls for. */
export function OpenOrderSections({ detail }: { detail: DroneOrderDetail }) {
  const statusConfig = getPublicOrderStatusConfig(detail.status);
  // The checks take this key instead of `detail.status`, which is raw server data and can be
  // absent, so they can't disagree with the status that the main card shows.
  const status = statusConfig.key;
  return (
    <>
      <OrderDetailCard
        contactPerson={detail.user && <PilotUserCard user={detail.user} />}
        detail={detail}
        showAcceptTime={false}
        showOrderInfo={shouldShowOrderInfo(status)}
        statusConfig={statusConfig}
      />
      <ServiceCard detail={detail} showPrice />
      {shouldShowConditions(status) && <JobConditionsCard detail={detail} />}
      <RemarkCard remark={detail.remark} />
      <WorkSceneCard images={extractImageUrls(detail.workSceneImages)} />
    </>
  );
}
