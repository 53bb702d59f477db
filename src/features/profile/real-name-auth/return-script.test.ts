/*
 * Runs the script with a made-up `window` and `location` but the test environment's own
 * `document`, and collects what it tells the app and what it lets open.
 */
import { RETURN_SCRIPT } from './return-script';

const RETURN = 'derezir://deeplink?page=/profile/real-name-auth&authToken=t';

test('a page tells each way back to the app, and goes its other ways undisturbed', () => {
  jest.useFakeTimers();
  const told: string[] = [];
  const opened: string[] = [];
  const open = (url: string) => opened.push(url);
  // jsdom holds its own `location` fixed, as newer browsers do.
  const location = { href: 'https://check.test/', assign: open, replace: open };
  const page = { open, ReactNativeWebView: { postMessage: (text: string) => told.push(text) } };
  // The parameters hide the globals of the same names from the script; its timer is still the
  // global one, which is faked above.
  new Function('window', 'location', RETURN_SCRIPT)(page, location);

  for (const go of [location.assign, location.replace, page.open]) {
    go(RETURN);
    go('https://check.test/2');
  }
  // `splice(0)` also empties the list, so the next check sees only what came after this one.
  expect(told.splice(0)).toEqual([RETURN, RETURN, RETURN]);
  expect(opened).toEqual(Array(3).fill('https://check.test/2'));

  document.body.innerHTML = `<a href="${RETURN}"><b>完成</b></a><a href="#help"><i>帮助</i></a>`;
  const press = (selector: string) => document.querySelector<HTMLElement>(selector)?.click();
  // It hears the press after the script's capturing listener, so it records whether the link was
  // already held back.
  const followed = jest.fn((event: Event) => event.defaultPrevented);
  document.addEventListener('click', followed);
  press('b');
  press('i');
  expect(told.splice(0)).toEqual([RETURN]);
  expect(followed.mock.results.map(({ value }) => value)).toEqual([true, false]);

  // That is two rounds of the script's 300 ms timer. An unchanged address tells nothing, and a
  // changed one is told once, as the second round finds it already noted.
  jest.advanceTimersByTime(600);
  expect(told).toEqual([]);
  location.href = 'https://check.test/end';
  jest.advanceTimersByTime(600);
  expect(told).toEqual(['https://check.test/end']);
});
