/*
 * Checks that a faulty report is refused with the message of its first fault before a request
 * leaves, and that a sound one goes out trimmed. Only `request` is mocked, so `getErrorText` reads
 * real errors. No mock is reset here, so the refusals, which expect no call at all, stand before
 * the sending cases.
 */
import { getErrorText, request } from '@/core/http';
import { submitContentReport, validateContentReportSubmitParams } from './content-report';

jest.mock('@/core/http', () => ({
  ...jest.requireActual('@/core/http'),
  request: jest.fn(),
}));

const report = { targetUserId: ' 7 ', reportType: 'fraud', description: ' 收了定金不来 ' } as const;
const keys = (count: number) => Array.from({ length: count }, (_, index) => `${index}.jpg`).join();

// Ten pictures beside a bad description pin the order of the checks. The last row's 500 characters
// pass because the spaces around them don't count.
test.each([
  [{ targetUserId: ' ', reportType: undefined, description: '' }, '被举报用户ID不能为空'],
  [{ reportType: undefined, description: '' }, '请选择举报类型'],
  [{ description: ' \n', images: keys(10) }, '请填写举报描述'],
  [{ description: '字'.repeat(501), images: keys(10) }, '举报描述不能超过500字'],
  [{ description: ` ${'字'.repeat(500)} `, images: keys(10) }, '举报图片最多上传9张'],
])('a report with %j is refused before it is sent: %s', async (fields, message) => {
  const faulty = { ...report, ...fields };
  expect(validateContentReportSubmitParams(faulty)).toBe(message);
  const failure = await submitContentReport(faulty).catch((error: unknown) => error);
  expect(getErrorText(failure, '')).toBe(message);
  expect(request).not.toHaveBeenCalled();
});

// Blank entries go before the count, so nine keys with two trailing commas are still nine.
test.each([
  [undefined, ''],
  ['a.jpg, ,b.jpg ,,', 'a.jpg,b.jpg'],
  [`${keys(9)},,`, keys(9)],
])('a report is sent clean: the pictures %j as %j', async (images, sent) => {
  await submitContentReport({ ...report, images });
  expect(request).toHaveBeenLastCalledWith(
    '/api/v1/user/contentReport/submit',
    expect.objectContaining({
      data: { targetUserId: '7', reportType: 'fraud', description: '收了定金不来', images: sent },
    }),
  );
});
