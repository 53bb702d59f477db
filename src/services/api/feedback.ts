import { request } from '@/core/http';

interface Feedback {
  /** 'general' when absent, 'missing_brand' or 'missing_model' for what the catalogue lacks. */
  feedbackType?: string;
  problemDescription?: string;
  /** Object keys. */
  imageUrls?: string[];
  brandName?: string;
  modelName?: string;
  extraDesc?: string;
}

type RequiredText = readonly ['problemDescription' | 'brandName' | 'modelName', string];

const BRAND_NAME: RequiredText = ['brandName', '请填写品牌名称'];

/** What each type can't do without, in the order of the checks. */
const REQUIRED_TEXTS: Record<string, readonly RequiredText[] | undefined> = {
  general: [['problemDescription', '请填写问题描述']],
  missing_brand: [BRAND_NAME],
  missing_model: [BRAND_NAME, ['modelName', '请填写机型名称']],
};

/** The first thing that keeps a feedback from being sent. */
export function validateFeedbackSubmitParams(feedback: Feedback): string | undefined {
  const required = REQUIRED_TEXTS[feedback.feedbackType ?? 'general'];
  return required?.find(([field]) => !feedback[field]?.trim())?.[1];
}

/** Sends what it is given: callers check it first. */
export function submitFeedback(data: Feedback): Promise<unknown> {
  return request('/api/v1/user/feedback/submit', { method: 'POST', data });
}
