import { ApiError, isValidNumericId, request, toIdString } from '@/core/http';
import { isValidPhone } from '@/core/validation';
import { toFields } from './fields';
import { refuse } from './mall-fields';

export interface MallAppointmentRequest {
  /** 1 for what a shop offers itself, 2 for a machine of the mall. */
  appointmentType: 1 | 2;
  merchantId: string;
  /** A machine always has one. */
  productId?: string;
  contactName: string;
  /** 1 male, 2 female. */
  contactGender: 1 | 2;
  contactPhone: string;
}

/** The first thing that keeps an appointment from being sent. */
function findFault(appointment: MallAppointmentRequest): string | null {
  const { appointmentType, merchantId, productId, contactName, contactPhone } = appointment;
  if (!isValidNumericId(merchantId)) return '预约门店信息无效';
  if (productId && !isValidNumericId(productId)) return '预约商品信息无效';
  if (appointmentType === 2 && !productId) return '整机商品信息无效';
  if (!contactName) return '请输入联系人姓名';
  return isValidPhone(contactPhone) ? null : '请输入正确的手机号码';
}

/** Asks the shop to call back and arrange a visit. */
export async function submitMallAppointment({ productId, ...rest }: MallAppointmentRequest) {
  const product = toIdString(productId);
  const data: MallAppointmentRequest = {
    ...rest,
    merchantId: toIdString(rest.merchantId),
    ...(product && { productId: product }),
    contactName: rest.contactName.trim(),
    contactPhone: rest.contactPhone.trim(),
  };
  refuse(findFault(data));
  const answer = await request('/api/v1Mall/appointment/submit', { method: 'POST', data });
  const appointmentId = toIdString(toFields(answer).appointmentId);
  if (!isValidNumericId(appointmentId)) throw new ApiError(0, '预约提交失败，请稍后重试');
  return { appointmentId };
}
