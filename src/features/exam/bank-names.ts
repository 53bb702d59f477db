import type { Bank } from '@/services/api/caac';

/** In the order in which they show. */
export const BANKS = ['theory', 'special', 'comprehensive'] as const satisfies readonly Bank[];

export const BANK_NAMES = {
  theory: '顺序练习',
  special: '专项练习',
  comprehensive: '综合问答',
} as const satisfies Record<Bank, string>;
