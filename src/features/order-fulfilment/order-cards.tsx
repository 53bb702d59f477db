/*
 * Lays one order out as a stack of cards. The status key from the config goes into the rules
 * passed as `sections`, and their answers either leave a card out or reach it as a flag, so the
 * layout itself knows nothing of who is looking. The other party, the job code and the bills
 * arrive as finished nodes, which leaves the component without state of its own.
 */
import type { ReactNode } from 'react';
import type { DroneOrderDetail } from '@/services/api/drone-order';
import { ContractCard } from './detail-cards/contract-card';
import { JobConditionsCard } from './detail-cards/job-conditions-card';
import { OrderDetailCard } from './detail-cards/order-detail-card';
import { RemarkCard } from './detail-cards/remark-card';
import { ServiceCard } from './detail-cards/service-card';
import { WorkSceneCard } from './detail-cards/work-scene-card';
import { extractImageUrls } from './order-formatters';
import type { OrderStatusConfig } from './order-status';
import type * as userSections from './user-sections';

interface OrderCardsProps {
  detail: DroneOrderDetail;
  statusConfig: OrderStatusConfig;
  /** Which sections the one who looks at the order sees in each status. */
  sections: Omit<typeof userSections, 'shouldShowPilot' | 'shouldShowJobCode'>;
  /** The other party. */
  contactPerson: ReactNode;
  /**
   * Shows in whatever status it is passed, since no rule is asked for it here; the caller decides
   * by leaving it out.
   */
  jobCode?: ReactNode;
  /**
   * May be passed in any status, because it shows only where `shouldShowBill` holds.
   */
  bills: ReactNode;
}

/** The cards of an order that its status calls for. */
export function OrderCards({
  detail,
  statusConfig,
  sections,
  contactPerson,
  jobCode,
  bills,
}: OrderCardsProps) {
  const status = statusConfig.key;
  // Read once for two uses: the rule below needs the number of pictures, the card the pictures
  // themselves.
  const sceneImages = extractImageUrls(detail.workSceneImages);
  return (
    <>
      <OrderDetailCard
        contactPerson={contactPerson}
        detail={detail}
        showAcceptTime={sections.shouldShowAcceptTime(status)}
        showOrderInfo={sections.shouldShowOrderInfo(status)}
        statusConfig={statusConfig}
      />
      {jobCode}
      <ServiceCard detail={detail} showPrice={sections.shouldShowServicePrice(status)} />
      {sections.shouldShowBill(status) && bills}
      {sections.shouldShowConditions(status) && <JobConditionsCard detail={detail} />}
      <RemarkCard remark={detail.remark} />
      {sections.shouldShowWorkScene(status, sceneImages.length) && (
        <WorkSceneCard images={sceneImages} showWhenEmpty />
      )}
      {sections.shouldShowContract(status, detail.contractUrl) && (
        <ContractCard detail={detail} uiStatus={status} />
      )}
    </>
  );
}
