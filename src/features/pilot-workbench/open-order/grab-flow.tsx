import { formatFullAddress } from '@/features/order-fulfilment/order-formatters';
import { SignatureModal } from '@/features/order-fulfilment/signature/signature-modal';
import type { DroneOrderDetail } from '@/services/api/drone-order';
import { CodeSheet } from './code-sheet';
import { GrabBar } from './grab-bar';
import { useGrab } from './use-grab';

interface GrabFlowProps {
  orderId: string;
  detail: DroneOrderDetail;
  /** A try that has begun goes on, whatever a refresh shows meanwhile. */
  canStart: boolean;
}

/** The button that takes an order, and what it asks for on the way. */
export function GrabFlow({ orderId, detail, canStart }: GrabFlowProps) {
  const { bar, contract, codeSheet } = useGrab(orderId, canStart);
  return (
    <>
      {canStart && <GrabBar {...bar} />}
      <SignatureModal
        {...contract}
        contractData={{ serviceName: detail.itemName, address: formatFullAddress(detail) }}
        hirerSignature={detail.userSignature || undefined}
        partyBCardNo={detail.pilotCardNo}
        partyBName={detail.pilotName}
        role="pilot"
      />
      <CodeSheet {...codeSheet} />
    </>
  );
}
