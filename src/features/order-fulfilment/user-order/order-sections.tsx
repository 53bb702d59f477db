import CircleCheck from 'lucide-react-native/icons/circle-check';
import type { ReactNode } from 'react';
import { ContractCard } from '@/features/order-fulfilment/detail-cards/contract-card';
import { JobCodeCard } from '@/features/order-fulfilment/detail-cards/job-code-card';
import { JobConditionsCard } from '@/features/order-fulfilment/detail-cards/job-conditions-card';
import { LinkRow } from '@/features/order-fulfilment/detail-cards/link-row';
import { OrderDetailCard } from '@/features/order-fulfilment/detail-cards/order-detail-card';
import { PilotCard } from '@/features/order-fulfilment/detail-cards/pilot-card';
import { RemarkCard } from '@/features/order-fulfilment/detail-cards/remark-card';
import { ServiceCard } from '@/features/order-fulfilment/detail-cards/service-card';
import { WorkSceneCard } from '@/features/order-fulfilment/detail-cards/work-scene-card';
import { extractImageUrls } from '@/features/order-fulfilment/order-formatters';
import {
  getOrderStatusConfig,
  isOrderClosed,
  type OrderUiStatus,
} from '@/features/order-fulfilment/order-status';
import {
  shouldShowAcceptTime,
  shouldShowBill,
  shouldShowConditions,
  shouldShowContract,
  shouldShowJobCode,
  shouldShowOrderInfo,
  shouldShowPilot,
  shouldShowServicePrice,
  shouldShowWorkScene,
} from '@/features/order-fulfilment/user-sections';
import type { DroneOrderDetail } from '@/services/api/drone-order';

interface OrderSectionsProps {
  detail: DroneOrderDetail;
  /** Stands between the service and the conditions. */
  bills: ReactNode;
  onOpenContract: () => void;
}

/** The cards of an order that its status calls for. */
export function OrderSections({ detail, bills, onOpenContract }: OrderSectionsProps) {
  const { pilot, verificationCode, remark, contractUrl } = detail;
  const statusConfig = getOrderStatusConfig(detail.status);
  const status = statusConfig.key;
  const sceneImages = extractImageUrls(detail.workSceneImages);
  return (
    <>
      <OrderDetailCard
        contactPerson={shouldShowPilot(status) && pilot && <PilotCard pilot={pilot} />}
        detail={detail}
        showAcceptTime={shouldShowAcceptTime(status)}
        showOrderInfo={shouldShowOrderInfo(status)}
        statusConfig={statusConfig}
      />
      {shouldShowJobCode(status) && verificationCode ? (
        <JobCodeCard code={verificationCode} />
      ) : null}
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
      <LinkRow
        icon={CircleCheck}
        label="查看合同详情"
        onPress={onOpenContract}
        state={getSigningText(detail, status)}
        title="合同签订"
      />
    </>
  );
}

function getSigningText({ pilotSignature }: DroneOrderDetail, status: OrderUiStatus): string {
  if (pilotSignature) return '已签订';
  return isOrderClosed(status) ? '未完成签署' : '待飞手签署';
}
