import { request } from '@/core/http';
import { type Fields, toFields } from './fields';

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

const MISSING_TEXTS = {
  problemDescription: '请填写问题描述',
  brandName: '请填写品牌名称',
  modelName: '请填写机型名称',
} as const;

/** What each type can't do without, in the order of the checks. */
const REQUIRED_FIELDS: Partial<Record<string, readonly (keyof typeof MISSING_TEXTS)[]>> = {
  general: ['problemDescription'],
  missing_brand: ['brandName'],
  missing_model: ['brandName', 'modelName'],
};

/** The first thing that keeps a feedback from being sent. */
export function validateFeedbackSubmitParams(feedback: Feedback): string | undefined {
  const required = REQUIRED_FIELDS[feedback.feedbackType ?? 'general'];
  const missing = required?.find((field) => !feedback[field]?.trim());
  return missing && MISSING_TEXTS[missing];
}

/** Sends what it is given: callers check it first. */
export async function submitFeedback(data: Feedback): Promise<Fields> {
  const answer = await request('/api/v1/user/feedback/submit', { method: 'POST', data });
  return toFields(answer);
}
