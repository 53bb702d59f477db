import type { AppRole } from '@/core/storage';
import type { UserInfo } from '@/services/api/login-answers';

/** Stands for what nobody has filled in yet. */
export const BLANK = '___________';

export interface ContractSides {
  /** "pilot" looks at the contract as party B, anybody else as party A. */
  role?: AppRole;
  /** Object key of the viewer's own signature. */
  userSignature?: string;
  /** That of the other party. */
  hirerSignature?: string;
  partyAName?: string;
  partyACardNo?: string;
  partyBName?: string;
  partyBCardNo?: string;
}

/** Both parties as the contract names them. Only the viewer's own side is filled from the session. */
export function getContractParties(
  sides: ContractSides,
  own?: Pick<UserInfo, 'cardName' | 'cardNo'> | null,
) {
  const viewer = { ...own, signature: sides.userSignature };
  const other = { cardName: '', cardNo: '', signature: sides.hirerSignature };
  const [a, b] = sides.role === 'pilot' ? [other, viewer] : [viewer, other];
  return [
    {
      title: '甲方',
      meaning: '用户',
      name: sides.partyAName || a.cardName || BLANK,
      cardNo: sides.partyACardNo || a.cardNo || BLANK,
      signature: a.signature,
    },
    {
      title: '乙方',
      meaning: '飞手',
      name: sides.partyBName || b.cardName || BLANK,
      cardNo: sides.partyBCardNo || b.cardNo || BLANK,
      signature: b.signature,
    },
  ];
}
