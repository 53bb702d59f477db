import { ApiError, getErrorMessage, isRefusal } from '@/core/http';
import { tellFailure } from '@/core/tell-failure';
import { toast } from '@/core/toast';
import { type MallAppointmentRequest, submitMallAppointment } from '@/services/api/appointment';
import type { AppointmentEntries } from './appointment-form';

type Visit = Pick<MallAppointmentRequest, 'appointmentType' | 'merchantId' | 'productId'>;

/**
 * Sends what an `AppointmentModal` has asked, and tells how it went. Fails when it did, so that the
 * form stays open.
 */
export async function bookVisit(visit: Visit, { contactName, gender, phone }: AppointmentEntries) {
  try {
    await submitMallAppointment({
      ...visit,
      contactName,
      contactGender: gender === 'male' ? 1 : 2,
      contactPhone: phone,
    });
  } catch (error) {
    // Any other error was found before it was sent.
    if (error instanceof ApiError && !isRefusal(error)) {
      tellFailure(error, '预约失败', '预约可能已经提交，请先留意门店的消息或来电');
    } else toast.error('预约失败', getErrorMessage(error));
    throw error;
  }
  toast.success('预约成功', '门店将尽快与您联系');
}
