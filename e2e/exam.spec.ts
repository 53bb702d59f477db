/*
 * Practises questions and sits a mock exam, and follows how the counts on the home page change
 * with the answers. The helper answer reads the question from the page and looks it up in the
 * sandbox's bank, so a test can be right or wrong on purpose. The practice test runs for both
 * roles; the exam test moves the page's clock to let the time of the first half run out.
 */
import type { Page } from '@playwright/test';
import { QUESTIONS } from '../sandbox/world/exam/question-bank';
import { expect, test } from './app';
import { press, startLoggedIn, tryOut } from './steps';

/** Has practised nothing yet. */
const NEWCOMER = '13900000001';

/** Waits for the question with this number, and gives it. A right answer leads on to the next one. */
async function answer(page: Page, number: number, isRight: boolean) {
  // Without this wait, the stem could still be that of the question before.
  await page.getByText(`第 ${number} /`).waitFor();
  const stem = await page.getByRole('radiogroup').getAttribute('aria-label');
  const question = [...QUESTIONS.theory, ...QUESTIONS.comprehensive].find(
    (one) => one.stem === stem,
  );
  // Finds the first option that is as right as asked for. With B as the answer, a wrong one is A;
  // with A as the answer, it is B.
  const option = question?.options.find(
    ({ label }) => (label === question.answerLabel) === isRight,
  );
  await page.getByRole('radio', { name: `${option?.label}，${option?.text}` }).click();
  return stem ?? '';
}

for (const role of ['user', 'pilot'] as const) {
  test(`a ${role} finds a wrong answer in the book and takes it out, and the home counts along`, async ({
    page,
    sandbox,
  }) => {
    await startLoggedIn(page, sandbox, role, NEWCOMER);
    await page.getByRole('tab', { name: '考飞宝典' }).click();
    const practice = page.getByRole('button', { name: /^顺序练习/ });
    const book = page.getByRole('button', { name: /^错题库/ });
    await expect(practice).toContainText('已练 0 题');
    await expect(book).toHaveText('错题库0 题');

    await practice.click();
    const stem = await answer(page, 1, false);
    await expect(page.getByRole('heading', { name: '回答错误' })).toBeVisible();
    // A wrong answer stays on the page with its notice and has to be left by hand, while a right
    // one leads on by itself.
    await press(page, '下一题');
    await answer(page, 2, true);
    await page.getByText('第 3 /').waitFor();
    await press(page, '返回');
    await expect(practice).toContainText('已练 2 题');
    await expect(book).toHaveText('错题库1 题');

    await book.click();
    await expect(page.getByRole('button', { name: `1. ${stem}` })).toContainText('我做错 1 次');
    await press(page, '移出错题库');
    await expect(page.getByText('当前题库还没有错题')).toBeVisible();
    await press(page, '返回');
    await expect(book).toHaveText('错题库0 题');
    // Taking a question out of the book must not undo that it was practised.
    await expect(practice).toContainText('已练 2 题');
  });
}

test('the clock ends the first half of an exam, and the failed paper can be read again', {
  tag: '@firefox',
}, async ({ page, sandbox }) => {
  // Installed before the app starts, so that the exam's countdown runs on the clock moved below.
  await page.clock.install();
  await startLoggedIn(page, sandbox, 'user', NEWCOMER);
  // Must come before the exam is begun, so that half a minute is enough to end its first half.
  await tryOut(sandbox, '/exam/short', { phone: NEWCOMER });
  await page.getByRole('tab', { name: '考飞宝典' }).click();
  const exam = page.getByRole('button', { name: /^模拟考试/ });
  await exam.click();
  await page.getByRole('radio', { name: /^超视距驾驶员/ }).click();
  await press(page, '开始考试');
  const stem = await answer(page, 1, false);
  await expect(page.getByRole('heading', { name: '回答错误' })).toBeVisible();
  await page.clock.fastForward('00:30');
  await page.getByText('超视距驾驶员 · 第 2/2 科').waitFor();
  await answer(page, 1, true);
  await page.getByText('第 2 /').waitFor();
  await press(page, '提交整场考试');
  await press(page, '确认交卷');
  await expect(page.getByRole('heading', { name: '考试未通过' })).toBeVisible();
  await page.getByRole('button', { name: '返回' }).first().click();
  // Unanswered questions go into the book as well. The first half gives 5, one wrong and 4
  // unanswered; the other 4 come from the second half, where one answer was right.
  await expect(page.getByRole('button', { name: /^错题库/ })).toHaveText('错题库9 题');

  await exam.click();
  await press(page, '查看未通过试卷');
  await page.getByRole('button', { name: /^超视距驾驶员.*答错及未答 9 题$/ }).click();
  await expect(page.getByText('答对 0 题 · 未答 4 题')).toBeVisible();
  // The paper must show the very question answered wrongly at the start, which is why answer
  // returns its stem.
  await expect(page.getByRole('heading', { name: stem })).toBeVisible();
  await expect(page.getByRole('heading', { name: '回答错误' })).toBeVisible();
});
