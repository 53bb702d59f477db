import { PHONE_REGEX } from '@/core/validation';
import type { AddressRecord } from '@/services/api/address';

/** What keeps an address from being saved, the first thing only. Texts come trimmed. */
export function findMistake(form: AddressRecord): string | undefined {
  const { phone, provinceName, cityName, address } = form;
  if (!phone) return '请输入手机号码';
  if (!PHONE_REGEX.test(phone)) return '请输入正确的11位手机号';
  if (!provinceName && !cityName) return '请选择或获取地区';
  if (!address) return '请输入详细地址';
}
