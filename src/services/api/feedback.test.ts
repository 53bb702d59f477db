/*
 * Runs the feedback check over drafts, where undefined means that nothing is missing. Without a
 * type the rules of 'general' hold, and 'praise' passes with no text because no required fields
 * are listed for it.
 */
import { validateFeedbackSubmitParams } from './feedback';

test.each([
  [{}, '请填写问题描述'],
  [{ feedbackType: 'general', problemDescription: ' \n' }, '请填写问题描述'],
  [{ problemDescription: '定位不准' }, undefined],
  [{ feedbackType: 'missing_brand', problemDescription: '定位不准' }, '请填写品牌名称'],
  [{ feedbackType: 'missing_brand', brandName: '极目' }, undefined],
  [{ feedbackType: 'missing_model' }, '请填写品牌名称'],
  [{ feedbackType: 'missing_model', brandName: '极目', modelName: ' ' }, '请填写机型名称'],
  [{ feedbackType: 'missing_model', brandName: '极目', modelName: 'EA-30X' }, undefined],
  [{ feedbackType: 'praise' }, undefined],
])('feedback %j is checked: %s', (feedback, message) => {
  expect(validateFeedbackSubmitParams(feedback)).toBe(message);
});
