import { LINE_SCRIPT } from './line-script';

/**
 * Makes an element a pad: `(surface, settings, report) => pad`. It runs in the page itself in the
 * browser and in a web view on phones, hence as text and without what old web views don't know.
 *
 * The pad may stand turned on the screen, and browsers disagree about an event's place in a turned
 * element: three marks in its corners tell how it stands. A pad that becomes smaller than what was
 * drawn on shows all of it smaller.
 */
export const CANVAS_SCRIPT = `(function (surface, settings, report) {
  ${LINE_SCRIPT}
  const webStyle = (backgroundColor) =>
    'position: absolute; top: 0; right: 0; bottom: 0; left: 0; margin: 0; overflow: hidden; ' +
    'cursor: crosshair; touch-action: none; -webkit-user-select: none; user-select: none; ' +
    'background: ' + backgroundColor;
  const addChild = (tag, style) => {
    const child = surface.appendChild(document.createElement(tag));
    child.style.cssText = 'position: absolute; ' + style;
    return child;
  };
  surface.style.cssText = webStyle(settings.backgroundColor);
  const canvas = addChild('canvas', 'top: 0; left: 0; width: 100%; height: 100%');
  const marks = ['top: 0; left: 0', 'top: 0; right: 0', 'bottom: 0; left: 0'].map((corner) =>
    addChild('i', corner)
  );
  const brush = canvas.getContext('2d');
  let strokes = [];
  let current;
  let pointer;
  let scale = 1;
  let usedWidth = 0;
  let usedHeight = 0;

  function redraw() {
    const { clientWidth, clientHeight } = surface;
    // Finer than a plain desk screen: phones show the picture too.
    const density = Math.max(2, window.devicePixelRatio);
    scale = Math.min(1, clientWidth / usedWidth, clientHeight / usedHeight);
    canvas.width = Math.round(clientWidth * density);
    canvas.height = Math.round(clientHeight * density);
    brush.fillStyle = settings.backgroundColor;
    brush.fillRect(0, 0, canvas.width, canvas.height);
    brush.fillStyle = settings.penColor;
    brush.scale(density * scale, density * scale);
    strokes.forEach((stroke) => drawStroke(brush, stroke));
  }

  function locate({ clientX, clientY, timeStamp }) {
    const [origin, right, bottom] = marks.map((mark) => mark.getBoundingClientRect());
    const measure = (corner, length) => {
      const x = corner.left - origin.left;
      const y = corner.top - origin.top;
      const part = ((clientX - origin.left) * x + (clientY - origin.top) * y) / (x * x + y * y);
      return (part * length) / scale;
    };
    return {
      x: measure(right, surface.clientWidth),
      y: measure(bottom, surface.clientHeight),
      time: timeStamp,
    };
  }

  function begin(event) {
    if (!event.isPrimary || event.button !== 0) return;
    pointer = event.pointerId;
    canvas.setPointerCapture(pointer);
    usedWidth = Math.max(usedWidth, surface.clientWidth / scale);
    usedHeight = Math.max(usedHeight, surface.clientHeight / scale);
    current = [Object.assign(locate(event), { speed: 0, width: settings.maxWidth })];
    strokes.push(current);
    drawPiece(brush, current, 0);
    report('begin');
  }

  function move(event) {
    if (!current || event.pointerId !== pointer) return;
    const passed = event.getCoalescedEvents ? event.getCoalescedEvents() : [];
    (passed.length ? passed : [event]).forEach((event) => {
      if (addPlace(current, locate(event), settings)) drawPiece(brush, current, current.length - 1);
    });
  }

  function end(event) {
    if (!current || event.pointerId !== pointer) return;
    drawPiece(brush, current, current.length);
    current = undefined;
  }

  canvas.addEventListener('pointerdown', begin);
  canvas.addEventListener('pointermove', move);
  canvas.addEventListener('pointerup', end);
  canvas.addEventListener('pointercancel', end);
  // A long touch would select text nearby.
  canvas.addEventListener('touchstart', (event) => event.preventDefault(), { passive: false });
  const watcher = window.ResizeObserver && new ResizeObserver(redraw);
  if (watcher) watcher.observe(surface);
  else window.addEventListener('resize', redraw);
  redraw();

  return {
    clear() {
      strokes = [];
      current = undefined;
      usedWidth = usedHeight = 0;
      redraw();
      report('clear');
    },
    undo() {
      strokes.pop();
      current = undefined;
      redraw();
    },
    read: () =>
      strokes.length ? canvas.toDataURL(settings.exportFormat, settings.exportQuality) : '',
    isEmpty: () => !strokes.length,
    remove() {
      if (watcher) watcher.disconnect();
      window.removeEventListener('resize', redraw);
      surface.textContent = '';
    },
  };
})`;
