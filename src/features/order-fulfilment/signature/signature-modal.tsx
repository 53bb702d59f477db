import type { Ref } from 'react';

export interface SignatureModalHandle {
  open(): void;
  close(): void;
}

interface SignatureModalProps {
  ref?: Ref<SignatureModalHandle>;
  /** The party that looks at the contract or signs it: the user is party A, the pilot party B. */
  role?: 'user' | 'pilot';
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
}

export function SignatureModal(_props: SignatureModalProps) {
  return null;
}
