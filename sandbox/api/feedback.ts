/*
 * Checks a feedback form, whose type picks the texts that must be filled in, and answers without
 * storing it.
 */
import { type ApiRouter, Refusal } from '../http/api-router';
import { readText } from '../http/fields';

const REQUIRED_TEXTS = new Map([
  ['general', ['problemDescription']],
  ['missing_brand', ['brandName']],
  ['missing_model', ['brandName', 'modelName']],
]);

/** Feedback goes to people who read it elsewhere: nothing in the app shows it again. */
export function registerFeedback(router: ApiRouter) {
  router.post('/api/v1/user/feedback/submit', ({ body }) => {
    // A form without a type counts as general and needs problemDescription; an unknown type finds
    // no entry and is refused.
    const required = REQUIRED_TEXTS.get(String(body.feedbackType ?? 'general'));
    if (!required) throw new Refusal('反馈类型有误');
    const isComplete = required.every((field) => readText(body[field]));
    if (!isComplete) throw new Refusal('请把反馈内容填写完整');
    const { imageUrls = [] } = body;
    if (!Array.isArray(imageUrls)) throw new Refusal('图片格式有误');
  });
}
