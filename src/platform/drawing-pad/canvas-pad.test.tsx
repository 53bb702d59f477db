/*
 * Runs the pad's real drawing script in a simulated page and checks the dots that it would draw.
 * Layout, canvas context and picture export are replaced, so that pointer events on the screen
 * become places whose numbers can be worked out. The tests share `size` and `dots`, and the second
 * one leaves the pad 150 wide.
 */
import { act, render } from '@testing-library/react';
import { createRef } from 'react';
import { DrawingPad } from './canvas-pad';
import type { DrawingPadHandle } from './drawing-pad-props';

/** The pad's own size, which changes with the window. */
const size = { width: 300, height: 100 };
let dots: { x: number; y: number; radius: number }[] = [];
const scale = jest.fn();

const brush = {
  scale,
  arc: (x: number, y: number, radius: number) => dots.push({ x, y, radius }),
  beginPath() {},
  fill() {},
  fillRect() {},
  moveTo() {},
};

/** The pad stands turned clockwise, so its left end is at the top of the screen. */
function findMark(this: HTMLElement) {
  // At a width of 300 the marks lie at (100, 0), (100, 300) and (0, 0), so the pad's x is the
  // screen's y, and its y is 100 minus the screen's x: (60, 30) becomes (30, 40).
  const { right, bottom } = this.style;
  return { left: bottom ? 0 : size.height, top: right ? size.width : 0 } as DOMRect;
}

beforeAll(() => {
  const { prototype } = HTMLElement;
  jest.spyOn(prototype, 'clientWidth', 'get').mockImplementation(() => size.width);
  jest.spyOn(prototype, 'clientHeight', 'get').mockImplementation(() => size.height);
  jest.spyOn(prototype, 'getBoundingClientRect').mockImplementation(findMark);
  jest.spyOn(HTMLCanvasElement.prototype, 'getContext').mockReturnValue(brush as never);
  jest.spyOn(HTMLCanvasElement.prototype, 'toDataURL').mockReturnValue('data:1');
  prototype.setPointerCapture = () => {};
});

function place() {
  const pad = createRef<DrawingPadHandle>();
  const onBegin = jest.fn();
  const { container } = render(
    <DrawingPad
      backgroundColor="#FFFFFF"
      exportFormat="image/png"
      exportQuality={1}
      maxWidth={3}
      minWidth={1}
      onBegin={onBegin}
      onClear={() => {}}
      penColor="#1A1A1A"
      ref={pad}
      velocityFilterWeight={0.7}
    />,
  );
  const send = (type: string, clientX: number, clientY: number, timeStamp = 0, pointerId = 1) => {
    const event = new MouseEvent(`pointer${type}`, { clientX, clientY });
    const isPrimary = pointerId === 1;
    // An event's `timeStamp` can't be assigned, and a mouse event lacks the other two, so all
    // three are defined on top.
    for (const [name, value] of Object.entries({ timeStamp, pointerId, isPrimary })) {
      Object.defineProperty(event, name, { value });
    }
    act(() => void container.querySelector('canvas')?.dispatchEvent(event));
  };
  return { pad, onBegin, send };
}

test('a line down the screen runs along the turned pad, thinner where it is fast', async () => {
  dots = [];
  const { pad, onBegin, send } = place();
  expect(await pad.current?.read()).toBe('');

  send('down', 60, 30);
  // 5 points per millisecond, above the 1.5 at which the line is thinnest. A step of 10 may change
  // the width by 0.6, so 3 falls to 1 in four steps.
  for (let step = 1; step <= 10; step++) send('move', 60, 30 + 10 * step, 2 * step);
  // 0.1 points per millisecond let the width grow back towards 2.87, a radius of 1.43.
  for (let step = 1; step <= 10; step++) send('move', 60, 130 + 10 * step, 20 + 100 * step);
  // A palm beside the pen.
  send('down', 10, 10, 2000, 2);
  send('move', 20, 20, 2010, 2);
  send('up', 60, 230, 2020);
  send('move', 0, 0, 2030);

  expect(onBegin).toHaveBeenCalledTimes(1);
  expect(dots[0]).toEqual({ x: 30, y: 40, radius: 1.5 });
  // Lifting the pen draws the last piece, from the middle at 225 to the end.
  expect(dots.at(-1)?.x).toBeCloseTo(230);
  expect(dots.every(({ y }) => Math.abs(y - 40) < 0.001)).toBe(true);
  const radiusAt = (place: number) => dots.find(({ x }) => x >= place)?.radius;
  expect(radiusAt(110)).toBeCloseTo(0.5);
  expect(radiusAt(220)).toBeGreaterThan(1.4);
  expect(await pad.current?.read()).toBe('data:1');

  // One undo is enough, because the palm began no stroke.
  pad.current?.undo();
  expect(await pad.current?.isEmpty()).toBe(true);
});

test('a pad that becomes smaller shows the whole drawing, and draws on under the pen', () => {
  const { send } = place();
  send('down', 50, 290);
  send('up', 50, 290);
  size.width = 150;
  dots = [];
  window.dispatchEvent(new Event('resize'));
  // Half as large, with two pixels per point.
  expect(scale).toHaveBeenLastCalledWith(1, 1);
  expect(dots[0]).toMatchObject({ x: 290, y: 50 });
  dots = [];
  // 100 along and 40 across are divided by the scale of 0.5.
  send('down', 60, 100);
  expect(dots[0]).toMatchObject({ x: 200, y: 80 });
});
