/*
 * Fills the shared order cards with what the user may see at the order's present status, and puts
 * the contract row below them. The status comes from the status config, and the rules in
 * user-sections decide on the cards by it.
 */
import type { ReactNode } from 'react';
import { ContractRow } from '@/features/order-fulfilment/detail-cards/contract-row';
import { JobCodeCard } from '@/features/order-fulfilment/detail-cards/job-code-card';
import { PilotCard } from '@/features/order-fulfilment/detail-cards/pilot-card';
import { OrderCards } from '@/features/order-fulfilment/order-cards';
import {
  getOrderStatusConfig,
  isOrderClosed,
  type OrderUiStatus,
} from '@/features/order-fulfilment/order-status';
import * as userSections from '@/features/order-fulfilment/user-sections';
import type { DroneOrderDetail } from '@/services/api/drone-order';

interface OrderSectionsProps {
  detail: DroneOrderDetail;
  bills: ReactNode;
  onOpenContract: () => void;
}

export function OrderSections({ detail, bills, onOpenContract }: OrderSectionsProps) {
  const { pilot, verificationCode } = detail;
  // The stages count as well as the status, so the checks below go by the key of this config and
  // not by detail.status.
  const statusConfig = getOrderStatusConfig(detail.status, detail.stage);
  const status = statusConfig.key;
  return (
    <>
      <OrderCards
        bills={bills}
        contactPerson={userSections.shouldShowPilot(status) && pilot && <PilotCard pilot={pilot} />}
        detail={detail}
        jobCode={
          userSections.shouldShowJobCode(status) && verificationCode ? (
            <JobCodeCard code={verificationCode} />
          ) : null
        }
        sections={userSections}
        statusConfig={statusConfig}
      />
      <ContractRow onPress={onOpenContract} state={getSigningText(detail, status)} />
    </>
  );
}

/**
 * The signature is looked at first: an order cancelled after the pilot signed still reads 已签订, and
 * only an unsigned one depends on being closed.
 */
function getSigningText({ pilotSignature }: DroneOrderDetail, status: OrderUiStatus): string {
  if (pilotSignature) return '已签订';
  return isOrderClosed(status) ? '未完成签署' : '待飞手签署';
}
