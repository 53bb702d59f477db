/*
 * Checks a report about a user and sends it. The check and the sending both pass the report
 * through `clean`, so the limits are measured on the same values that go out.
 * `submitContentReport` runs the check itself, so a screen may call it earlier for the message but
 * doesn't have to.
 */
import { ApiError, request } from '@/core/http';
import { recordOf, toText } from './fields';

export const CONTENT_REPORT_TYPE_OPTIONS = [
  { value: 'spam', label: '垃圾广告' },
  { value: 'porn', label: '色情低俗' },
  { value: 'fraud', label: '诈骗' },
  { value: 'abuse', label: '辱骂骚扰' },
  { value: 'infringement', label: '侵权' },
  { value: 'illegal', label: '违法违规' },
  { value: 'other', label: '其他' },
] as const;

/**
 * Follows the list above: a new option there widens this type by itself.
 */
export type ContentReportType = (typeof CONTENT_REPORT_TYPE_OPTIONS)[number]['value'];

interface ContentReport {
  /** Who is reported. */
  targetUserId: string;
  /** Absent until one is chosen. */
  reportType?: ContentReportType;
  description: string;
  /** Object keys joined by commas. */
  images?: string;
}

/**
 * Compared with `length` after trimming, so a character outside the basic plane, such as most
 * emoji, counts as two.
 */
export const MAX_REPORT_DESCRIPTION_LENGTH = 500;
export const MAX_REPORT_IMAGES = 9;

/** The first thing that keeps a report from being sent. */
export function validateContentReportSubmitParams(report: ContentReport): string | undefined {
  const { targetUserId, reportType, description, images } = clean(report);
  if (!targetUserId) return '被举报用户ID不能为空';
  if (!reportType) return '请选择举报类型';
  if (!description) return '请填写举报描述';
  if (description.length > MAX_REPORT_DESCRIPTION_LENGTH) return '举报描述不能超过500字';
  if (images.length > MAX_REPORT_IMAGES) return '举报图片最多上传9张';
  return undefined;
}

const toReceipt = recordOf({ reportNo: toText });

export async function submitContentReport(report: ContentReport) {
  const fault = validateContentReportSubmitParams(report);
  if (fault) throw new ApiError(0, fault);
  // `images` is a list here and must be joined again, since the server gets one text.
  const { images, ...rest } = clean(report);
  const answer = await request('/api/v1/user/contentReport/submit', {
    method: 'POST',
    data: { ...rest, images: images.join(',') },
  });
  return toReceipt(answer);
}

/**
 * Pictures 'a.jpg, ,b.jpg ,,' become ['a.jpg', 'b.jpg']; absent ones become an empty list.
 */
function clean({ targetUserId, reportType, description, images = '' }: ContentReport) {
  return {
    targetUserId: targetUserId.trim(),
    reportType,
    description: description.trim(),
    images: images
      .split(',')
      .map((key) => key.trim())
      .filter(Boolean),
  };
}
