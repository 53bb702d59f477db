import { isValidCardNo } from '@/core/validation';

export interface Identity {
  cardName: string;
  cardNo: string;
}

/** What is wrong with the entered identity, if anything. */
export function findMistake({ cardName, cardNo }: Identity): string | undefined {
  if (!cardName) return '请输入真实姓名';
  if (cardName.length < 2) return '姓名至少两个字符';
  if (!cardNo) return '请输入身份证号';
  if (!isValidCardNo(cardNo)) return '请输入正确的18位身份证号';
  return undefined;
}
