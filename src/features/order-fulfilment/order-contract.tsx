import type { Ref } from 'react';
import type { AppRole } from '@/core/storage';
import type { DroneOrderDetail } from '@/services/api/drone-order';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { SignatureModal } from './signature/signature-modal';

interface OrderContractProps {
  ref: Ref<SmartModalHandle>;
  detail: DroneOrderDetail;
  /** The party that looks at it. */
  role: AppRole;
  /** Gets the object key of a new signature. Who may only read has none. */
  onSign?: (key: string) => void;
}

/** The contract of a placed order, with each party beside their own signature. */
export function OrderContract({ ref, detail, role, onSign }: OrderContractProps) {
  const { hirerSignature, pilotSignature } = detail;
  const [own, other] =
    role === 'user' ? [hirerSignature, pilotSignature] : [pilotSignature, hirerSignature];
  return (
    <SignatureModal
      contractData={{ serviceName: detail.itemName, address: detail.address }}
      hirerSignature={other || undefined}
      initialSignature={own || undefined}
      onUploaded={onSign}
      partyACardNo={detail.userCardNo}
      partyAName={detail.userName}
      partyBCardNo={detail.pilotCardNo}
      partyBName={detail.pilotName}
      readOnly={!onSign}
      ref={ref}
      role={role}
    />
  );
}
