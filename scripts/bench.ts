// Measures the app side by side with a blank one of the same stack, in Chromium with the processor
// slowed down four times.
import { spawnSync } from 'node:child_process';
import { resolve } from 'node:path';
import { type Browser, chromium, type Page } from '@playwright/test';
import { agree, logIn, skipSplash } from '../e2e/steps';
import { startSandbox } from '../sandbox/server';
import { answerExam } from './bench/exam-verdict';
import { flingList } from './bench/list-fling';
import { openMachine, openShop } from './bench/open-card';
import { fillChat } from './bench/open-chat';
import { fillConversations } from './bench/open-conversations';
import { flingMachines, flingNews, flingPosts, flingShop } from './bench/page-fling';
import { turnVideos } from './bench/short-videos';
import { PHONE, pressUntilSeen, type SignedIn, slowDown } from './bench/slow-page';
import { buildPieces, PIECES } from './lib/build.js';
import { FIRST_PAGE_LIMIT_KB, weighFirstPage } from './lib/first-page.js';
import { findBrowser } from './lib/install.js';

/**
 * Odd, so that a median of this many runs is a value that was really measured: the fifth of nine.
 */
const RUNS = 9;
/**
 * Absolute, because the export runs in another working directory and would take a relative path
 * from there.
 */
const BLANK_APP = resolve('.cache/blank-app');

/**
 * Blocks until the export is done. Its normal output is dropped, while its errors still reach the
 * terminal.
 */
function buildBlankApp() {
  const args = ['expo', 'export', '--platform', 'web', '--output-dir', BLANK_APP];
  const { status } = spawnSync('npx', args, {
    cwd: 'scripts/bench/blank-app',
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  // The status is null when npx couldn't start or was killed by a signal, so that counts as a
  // failure too.
  if (status !== 0) throw new Error('The blank app was not built');
}

/** Milliseconds from the navigation to the first drawing with the selector, without any cache. */
async function coldStart(browser: Browser, url: string, selector: string, storageState?: SignedIn) {
  // A new context begins with an empty cache. The storage state brings back only what the app had
  // stored, such as the consent or the sign-in, and no downloaded files.
  const context = await browser.newContext({ viewport: PHONE, storageState });
  const page = await context.newPage();
  await slowDown(page);
  // Has to be registered before the navigation: it then runs ahead of the page's own scripts and
  // misses no change to the document.
  await page.addInitScript((wanted) => {
    // A timer would wait until the pictures have loaded, which no press does.
    new MutationObserver((_, watcher) => {
      if (!document.querySelector(wanted)) return;
      performance.mark('ready');
      watcher.disconnect();
    }).observe(document, { childList: true, subtree: true });
  }, selector);
  await page.goto(url);
  // The load event may come before or after the mark. Waiting here costs the figure nothing,
  // because the mark has kept its own time.
  await page.waitForFunction(() => performance.getEntriesByName('ready').length > 0);
  // A mark's start time counts from the start of the navigation, so nothing needs to be
  // subtracted.
  const ready = await page.evaluate(() => performance.getEntriesByName('ready')[0].startTime);
  await context.close();
  return ready;
}

/** Milliseconds from a press on a tab that was open before until its screen is there. */
async function tabSwitch(page: Page) {
  const press = (name: string, content: string) =>
    page.getByRole('tab', { name }).evaluate(pressUntilSeen, content);
  const openMall = () => press('商城', '[aria-label$="品牌"]');
  const openHome = () => press('首页', '[aria-label="刷新附近飞手"]');
  // The first visit to each tab mounts its screen, so this round goes unmeasured and at full
  // speed. It ends on the home tab, which makes every measured press a real change of tab.
  await openMall();
  await openHome();
  await slowDown(page);
  const times: number[] = [];
  // Arguments are awaited from left to right: first to the mall, then back home. Nine rounds give
  // 18 times, of which the median takes the tenth smallest.
  for (let run = 0; run < RUNS; run++) times.push(await openMall(), await openHome());
  return median(times);
}

/**
 * The page measures by itself and shows the factor as its status; this only slows the processor
 * down beforehand and reads the text.
 */
async function parsingFactor(browser: Browser, url: string) {
  const page = await browser.newPage();
  await slowDown(page);
  await page.goto(`${url}/parsing`);
  const factor = await page.getByRole('status').textContent();
  await page.close();
  return factor ?? '';
}

/**
 * Sorts the caller's array in place, so its order of runs is lost. With an even count it takes the
 * upper of the two middle values; an empty array gives undefined.
 */
function median(values: number[]) {
  return values.sort((a, b) => a - b)[Math.floor(values.length / 2)];
}

/**
 * Longer texts aren't cut, they only push the columns aside. The goal is just printed beside the
 * value: missing it doesn't stop the run.
 */
function report(figure: string, value: string, goal: string) {
  console.log(`${figure.padEnd(44)} ${value.padStart(10)}   goal: ${goal}`);
}

// Both builds must be finished before the servers below are given their output folders.
buildBlankApp();
buildPieces();
const sandbox = await startSandbox({ ports: 'free' });
const blankSandbox = await startSandbox({ ports: 'free', appFolder: BLANK_APP });
const piecesSandbox = await startSandbox({ ports: 'free', appFolder: PIECES.output });
const browser = await chromium.launch({ executablePath: findBrowser('chromium') });
try {
  const page = await browser.newPage({ viewport: PHONE });
  await page.goto(sandbox.urls.app);
  await agree(page);
  // Taken after the consent and before the sign-in, so that each cold start with it leads straight
  // to the login.
  const consented = await page.context().storageState();

  const appStarts: number[] = [];
  const blankStarts: number[] = [];
  // The two apps take turns, so that a slow spell of the machine weighs on both and hardly shifts
  // the factor.
  for (let run = 0; run < RUNS; run++) {
    const login = '[aria-label^="我是用户"]';
    appStarts.push(await coldStart(browser, sandbox.urls.app, login, consented));
    blankStarts.push(await coldStart(browser, blankSandbox.urls.app, '#root [dir]'));
  }
  const [app, blank] = [median(appStarts), median(blankStarts)];
  report('Cold start until the login is ready', `${Math.round(app)} ms`, 'at most 1.3 times blank');
  report('  the blank app', `${Math.round(blank)} ms`, '');
  // Medians of 1,300 ms and 1,000 ms would give 1.30, just at the goal.
  report('  factor', (app / blank).toFixed(2), '1.30');

  report(
    'JavaScript of the first page, gzip',
    `${Math.round(weighFirstPage())} kB`,
    `${FIRST_PAGE_LIMIT_KB} kB`,
  );

  await logIn(page, sandbox, 'user');
  // A second snapshot, now with the sign-in; the measurements in contexts of their own below start
  // from it.
  const signedIn = await page.context().storageState();
  const homeStarts: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const content = '[aria-label="刷新附近飞手"]';
    homeStarts.push(await coldStart(browser, sandbox.urls.app, content, signedIn));
  }
  // Compared with the same blank median as the login, which is why the blank app isn't started
  // again.
  const home = median(homeStarts);
  report('Cold start until the home is ready', `${Math.round(home)} ms`, 'at most 1.6 times blank');
  report('  factor', (home / blank).toFixed(2), '1.60');

  await page.reload();
  await skipSplash(page);
  report(
    'Switch to a tab that was open before',
    `${Math.round(await tabSwitch(page))} ms`,
    '100 ms',
  );
  report(
    'Parsing 1 MB with ids, factor',
    await parsingFactor(browser, blankSandbox.urls.app),
    '3.00',
  );

  const { waits, players } = await turnVideos(browser, sandbox, signedIn);
  report('Next short video: first picture after', `${Math.round(median(waits))} ms`, '100 ms');
  report('  players once it has settled', String(players), '3');

  const { draws, sounds } = await answerExam(browser, sandbox, signedIn);
  report("An exam answer's verdict: drawn after", `${Math.round(median(draws))} ms`, '100 ms');
  report('  its clip plays after', `${Math.round(median(sounds))} ms`, '100 ms');

  // A share between 0 and 1, as with the other flings: 0.05 is printed as 5.0 %.
  const longNewsFrames = await flingNews(browser, sandbox, signedIn);
  report('100 rows of news: longer than 32 ms', `${(longNewsFrames * 100).toFixed(1)} %`, '5 %');

  const longPostFrames = await flingPosts(browser, sandbox, signedIn);
  report('500 posts: longer than 32 ms', `${(longPostFrames * 100).toFixed(1)} %`, '5 %');

  const machines = await flingMachines(browser, sandbox, signedIn);
  report('500 machines in the mall: cards mounted', String(machines.cardsMounted), '40');
  report('  longer than 32 ms', `${(machines.longFrames * 100).toFixed(1)} %`, '5 %');
  const machineOpenings: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    machineOpenings.push(await openMachine(browser, sandbox, signedIn));
  }
  report('Opening a machine', `${Math.round(median(machineOpenings))} ms`, '300 ms');

  const longShopFrames = await flingShop(browser, sandbox, signedIn);
  report('300 goods of a shop: longer than 32 ms', `${(longShopFrames * 100).toFixed(1)} %`, '5 %');
  const shopOpenings: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    shopOpenings.push(await openShop(browser, sandbox, signedIn));
  }
  report('Opening a shop', `${Math.round(median(shopOpenings))} ms`, '400 ms');

  // Returns the function that does one opening, so the preparation is shared by all the runs.
  const openConversations = fillConversations(browser, sandbox, signedIn);
  const openings: number[] = [];
  for (let run = 0; run < RUNS; run++) openings.push(await openConversations());
  report('Opening 500 conversations', `${Math.round(median(openings))} ms`, '300 ms');

  // It would take in all the messages too.
  await page.close();
  // One chat serves the openings, the fling and the typing.
  const chat = fillChat(browser, sandbox, signedIn);
  const chatOpenings: number[] = [];
  for (let run = 0; run < RUNS; run++) chatOpenings.push(await chat.open());
  report('Opening a chat of 5,000 messages', `${Math.round(median(chatOpenings))} ms`, '400 ms');
  const { rowsMounted: messagesMounted, longFrames: longChatFrames } = await chat.fling();
  report('  flung: messages mounted', String(messagesMounted), '60');
  report('  frames longer than 32 ms', `${(longChatFrames * 100).toFixed(1)} %`, '5 %');
  report('  from a key to its letter', `${Math.round(median(await chat.type()))} ms`, '33 ms');

  // The same 2,000 rows under both kinds of refresh, so that the two pairs of figures can be
  // compared.
  for (const mode of ['native', 'bounded']) {
    const url = `${piecesSandbox.urls.app}/lists?orders=2000&page=2000&mode=${mode}`;
    const { rowsMounted, longFrames } = await flingList(browser, url);
    report(`List of 2,000 rows, ${mode} refresh: mounted`, String(rowsMounted), '60');
    report('  frames longer than 32 ms', `${(longFrames * 100).toFixed(1)} %`, '5 %');
  }
} finally {
  // Also reached when a measurement throws; otherwise the browser and the three servers would be
  // left running.
  await browser.close();
  await sandbox.close();
  await blankSandbox.close();
  await piecesSandbox.close();
}
