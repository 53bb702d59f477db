/*
 * Shows a row that opens the order's contract in the app's web view page. The text and colour of
 * its state both come from the one `uiStatus`.
 */
import { commonRoutes } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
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
  const openOnce = useOpenOnce();
  const { contractUrl } = detail;
  // Without a contract URL, missing or empty, there is no row. The hook has to stay above this
  // return, as React needs the same hooks on each render.
  if (!contractUrl) return null;
  const page = commonRoutes.webview({ url: contractUrl, title: '我的合同' });
  return (
    <LinkRow
      onPress={() => openOnce(page)}
      state={getContractStatusText(uiStatus)}
      stateColor={getContractStatusColor(uiStatus)}
      title="我的合同"
    />
  );
}
