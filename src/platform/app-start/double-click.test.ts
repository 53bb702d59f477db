/*
 * Sends made-up clicks and taps through the listeners that `ignoreStrayClicks` puts on the
 * document. These remember the last button and the last click that counted, so each step starts
 * from what the one before has left.
 */
import { ignoreStrayClicks } from './double-click';

const onPress = jest.fn();

function addButton(name: string) {
  const button = document.createElement('div');
  button.tabIndex = 0;
  button.innerHTML = '<span></span><span></span>';
  button.addEventListener('click', () => onPress(name));
  document.body.append(button);
  return [...button.children];
}

test('only the button that was pressed first gets the rest of a double click', () => {
  ignoreStrayClicks();
  const [icon, title] = addButton('这页');
  const [next] = addButton('下页');
  /** Tells whether the browser may do its own part, such as selecting a text. */
  const send = (type: string, target: Element, detail: number) =>
    target.dispatchEvent(new MouseEvent(type, { bubbles: true, cancelable: true, detail }));
  const click = (target: Element, detail: number) => {
    const isLeftToBrowser = send('mousedown', target, detail);
    send('click', target, detail);
    return isLeftToBrowser;
  };
  // The title belongs to the same button as the icon, so count 2 passes. Counts 3 and 4 on another
  // button are held back, and a new count of 1 is heard there.
  expect([click(icon, 1), click(title, 2), click(next, 3), click(next, 4), click(next, 1)]).toEqual(
    [true, true, false, false, true],
  );
  expect(onPress.mock.calls.flat()).toEqual(['这页', '这页', '下页']);

  click(icon, 1);
  document.body.click();
  expect(click(document.body, 2)).toBe(false);

  const text = document.createElement('p');
  text.textContent = '字';
  const backdrop = document.createElement('div');
  document.body.append(text, backdrop);
  // A second click may select a text, but does nothing on a place that has none.
  expect([text, backdrop].map((place) => click(place, 1) && click(place, 2))).toEqual([
    true,
    false,
  ]);

  // Each tap of a finger may count as the first one.
  const tap = (place: Element, clientX: number, seconds: number) => {
    const send = (type: string, more: object) => {
      const event = new MouseEvent(type, { bubbles: true, clientX, detail: 1 });
      const timeStamp = { value: 1e6 + seconds * 1000 };
      place.dispatchEvent(Object.defineProperties(Object.assign(event, more), { timeStamp }));
    };
    send('pointerdown', { pointerType: 'touch' });
    send('click', {});
  };
  // The second tap comes 100 ms and 5 px after the first and is ignored; the third lies 50 px from
  // the first and counts.
  onPress.mockClear();
  tap(icon, 100, 0);
  tap(next, 105, 0.1);
  tap(next, 150, 0.2);
  expect(onPress.mock.calls.flat()).toEqual(['这页', '下页']);

  // Somebody who taps on and on, as to go back several pages, isn't ignored for ever.
  onPress.mockClear();
  tap(icon, 100, 1);
  // Measured from the last tap that counted, at 1 s: 300 ms is under the limit of 450, 600 ms is
  // over it.
  for (const seconds of [1.3, 1.6]) tap(next, 100, seconds);
  expect(onPress.mock.calls.flat()).toEqual(['这页', '下页']);
});
