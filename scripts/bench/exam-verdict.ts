import type { Browser } from '@playwright/test';
import { press, skipSplash } from '../../e2e/steps';
import type { Sandbox } from '../../sandbox/server';
import { PHONE, type SignedIn, slowDown } from './slow-page';

const ANSWERS = 9;
/** A right answer has led on by then. */
const SETTLED_MS = 1000;

/**
 * Answers one question after the other with the sheet of the whole paper open. Gives the milliseconds
 * from the arrival of each answer's verdict until it is drawn, and until its clip plays.
 */
export async function answerExam(browser: Browser, sandbox: Sandbox, storageState: SignedIn) {
  const page = await browser.newPage({ viewport: PHONE, storageState });
  await page.goto(`${sandbox.urls.app}/caac/mock`);
  await skipSplash(page);
  await press(page, '开始考试');
  await page.getByRole('button', { name: /^答题卡/ }).click();
  await page.waitForTimeout(SETTLED_MS);
  await slowDown(page);

  const draws: number[] = [];
  const sounds: number[] = [];
  for (let answer = 0; answer < ANSWERS; answer++) {
    const { drawn, heard } = await page.getByRole('radio').first().evaluate(choose);
    draws.push(drawn);
    sounds.push(heard);
    await page.waitForTimeout(SETTLED_MS);
    if (await page.getByText('回答错误').isVisible()) await press(page, '下一题');
    await page.waitForTimeout(SETTLED_MS);
  }
  await page.close();
  return { draws, sounds };
}

/** Presses an option, and waits for what follows. */
async function choose(option: HTMLElement | SVGElement) {
  const { prototype } = HTMLMediaElement;
  const { play } = prototype;
  // The player isn't in the document.
  const hearing = new Promise<number>((hear) => {
    prototype.play = function () {
      prototype.play = play;
      this.addEventListener('playing', () => hear(performance.now()), { once: true });
      return this.play();
    };
  });
  (option as HTMLElement).click();
  do {
    // The time after a frame: whatever it has shown is on the screen.
    await new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn)));
  } while (!document.querySelector('[aria-label$="，正确答案"]'));
  const drawn = performance.now();
  const heard = await hearing;
  const answer = performance
    .getEntriesByType('resource')
    .findLast(({ name }) => name.endsWith('/exam/answer')) as PerformanceResourceTiming;
  return { drawn: drawn - answer.responseEnd, heard: heard - answer.responseEnd };
}
