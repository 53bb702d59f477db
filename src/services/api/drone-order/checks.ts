/*
 * Checks the forms of an order and gives the message of the first gap, or null when there is none.
 * The order of the lines decides which gap the user hears of first. Nothing is thrown, so the
 * caller must stop at a text itself.
 */
import type { CreateOrderParams } from './records';

/** Gives the first thing that is missing, as a sentence to show. */
export function validateCreateOrderParams(params: CreateOrderParams): string | null {
  const { appointmentType } = params;
  if (!params.addressId) return '请选择作业地址';
  if (!params.serviceItemId) return '请选择服务';
  if (!params.channel) return '渠道参数缺失';
  if (!appointmentType) return '请选择预约方式';
  if (!params.userSignature) return '请签订服务合同';
  // Only the times of the chosen kind are looked at; those of the other may stay empty.
  if (appointmentType === 'interval' && !params.startTime) return '请选择开始时间';
  if (appointmentType === 'interval' && !params.endTime) return '请选择结束时间';
  if (appointmentType === 'fixed' && !params.fixedTime) return '请选择作业时间';
  return null;
}

/** What the conditions page asks; null until it is answered. */
export interface OperationRelatedForm {
  groundCrew: boolean | null;
  meal: boolean | null;
  accommodation: boolean | null;
  description: string;
}

export function validateOperationRelatedForm(form: OperationRelatedForm): string | null {
  // Compared with null, because false is a valid "no".
  if (form.groundCrew === null) return '请选择是否有地面协同地勤人员';
  if (form.meal === null) return '请选择是否有作业餐食';
  if (form.accommodation === null) return '请选择是否有住宿';
  if (!form.description.trim()) return '请填写需求描述';
  return null;
}
