import { type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import type { AppRole } from '@/core/storage';
import { useCloseWithPage } from '@/hooks/use-close-with-page';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { ContractView } from './contract-view';
import { SigningView } from './signing-view';

interface SignatureModalProps {
  ref?: Ref<SmartModalHandle>;
  /** The party that looks at the contract or signs it: the user is party A, the pilot party B. */
  role?: AppRole;
  readOnly?: boolean;
  contractData?: { serviceName?: string; address?: string };
  /** Object key of the OTHER party's signature, whichever that is. */
  hirerSignature?: string;
  /** That of the viewing party, as far as it has signed. */
  initialSignature?: string;
  partyAName?: string;
  partyACardNo?: string;
  partyBName?: string;
  partyBCardNo?: string;
  /** Gets the object key of each new signature. */
  onUploaded?: (key: string) => void;
  onClose?: () => void;
}

/** The contract of an order, and the one place where a party signs it. */
export function SignatureModal({
  ref,
  readOnly = false,
  contractData,
  initialSignature,
  onUploaded,
  onClose,
  ...parties
}: SignatureModalProps) {
  const modal = useRef<SmartModalHandle>(null);
  const [signing, setSigning] = useState(false);
  // Kept here and not in the views: an upload may end after they are closed.
  const [ownSignature, setOwnSignature] = useState<string>();

  const close = useCallback(() => modal.current?.close(), []);
  const leavePad = () => setSigning(false);
  useCloseWithPage(close);
  useImperativeHandle(ref, () => ({
    open() {
      setOwnSignature(initialSignature);
      setSigning(false);
      modal.current?.open();
    },
    close,
  }));

  function sign(key: string) {
    setOwnSignature(key);
    setSigning(false);
    onUploaded?.(key);
  }

  return (
    <SmartModal
      label={readOnly ? '合同详情' : '合同签订'}
      mode="fullscreen"
      onClose={onClose}
      onRequestClose={signing ? leavePad : undefined}
      ref={modal}
    >
      {signing ? (
        <SigningView onClose={leavePad} onUploaded={sign} />
      ) : (
        <ContractView
          {...parties}
          {...contractData}
          onClose={close}
          onSign={readOnly ? undefined : () => setSigning(true)}
          userSignature={ownSignature}
        />
      )}
    </SmartModal>
  );
}
