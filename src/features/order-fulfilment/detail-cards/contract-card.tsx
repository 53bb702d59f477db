import { router } from 'expo-router';
import { commonRoutes } from '@/core/navigation/routes';
import {
  getContractStatusColor,
  getContractStatusText,
  type OrderUiStatus,
} from '@/features/order-fulfilment/order-status';
import type { DroneOrderDetail } from '@/services/api/drone-order';
import { LinkRow } from './link-row';

interface ContractCardProps {
  detail: DroneOrderDetail;
  uiStatus: OrderUiStatus;
}

/** Opens the web page of the signed contract. */
export function ContractCard({ detail, uiStatus }: ContractCardProps) {
  const { contractUrl } = detail;
  if (!contractUrl) return null;
  return (
    <LinkRow
      onPress={() => router.push(commonRoutes.webview({ url: contractUrl, title: '我的合同' }))}
      state={getContractStatusText(uiStatus)}
      stateColor={getContractStatusColor(uiStatus)}
      title="我的合同"
    />
  );
}
