/*
 * Holds a report's fields, decides when it may be sent, and sends it through useSubmission. The
 * person reported comes from the route's parameters, the rest from the form.
 */
import { useState } from 'react';
import { getErrorText } from '@/core/http';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { toast } from '@/core/toast';
import { useSubmission } from '@/hooks/use-submission';
import {
  type ContentReportType,
  submitContentReport,
  validateContentReportSubmitParams,
} from '@/services/api/content-report';
import type { UploadedImage } from '@/ui/image-upload';

interface ReportForm {
  reportType?: ContentReportType;
  description: string;
  pictures: UploadedImage[];
}

/** What is said about whom, and the way to the platform. */
export function useContentReport() {
  const params = useRouteParams<'/profile/content-report'>();
  // A blank id becomes '', the same as a missing one, and keeps ready false.
  const targetUserId = params.targetUserId?.trim() ?? '';
  const nickname = params.nickname?.trim();
  const [form, setForm] = useState<ReportForm>({ description: '', pictures: [] });
  const { submitting, submit } = useSubmission(send);
  const { reportType, description, pictures } = form;

  async function send() {
    if (!targetUserId) {
      toast.error('无法举报', '缺少被举报用户信息');
      return false;
    }
    // Addresses travel as one string: pictures a and b give 'a,b', no pictures give ''.
    const images = pictures.map(({ url }) => url).join(',');
    const report = { targetUserId, reportType, description: description.trim(), images };
    const fault = validateContentReportSubmitParams(report);
    if (fault) {
      toast.info(fault);
      return false;
    }
    try {
      const { reportNo } = await submitContentReport(report);
      // With an empty reportNo the toast gets no number line.
      toast.success('举报已提交', reportNo && `举报单号：${reportNo}`);
      return true;
    } catch (error) {
      toast.error('提交失败', getErrorText(error, '请稍后重试'));
      return false;
    }
  }

  return {
    reportedName: nickname || targetUserId,
    form,
    // Merges into the latest state, so a picture that arrives late doesn't undo text typed
    // meanwhile.
    change: (part: Partial<ReportForm>) => setForm((latest) => ({ ...latest, ...part })),
    ready: Boolean(targetUserId && reportType && description.trim()),
    submitting,
    submit,
  };
}
