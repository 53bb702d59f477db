interface Point {
  x: number;
  y: number;
}

interface Moves {
  onMove: (way: Point) => void;
  /** `at` is counted from the element's middle. */
  onZoom: (factor: number, at: Point) => void;
}

/** Wheel points that double the size; one event counts for no more than a mouse's smallest turn. */
const DOUBLING = 200;
const MAX_TURN = 50;

/** Hears fingers, a pen, the mouse and its wheel. Gives what ends that. */
export function watchFingers(element: HTMLElement, { onMove, onZoom }: Moves): () => void {
  const watching = new AbortController();
  const { signal } = watching;
  const held = new Map<number, Point>();

  const pointOf = ({ clientX, clientY }: MouseEvent): Point => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return { x: clientX - left - width / 2, y: clientY - top - height / 2 };
  };

  element.addEventListener(
    'pointerdown',
    (event) => {
      // Moves outside of the element count too.
      element.setPointerCapture(event.pointerId);
      held.set(event.pointerId, pointOf(event));
    },
    { signal },
  );
  element.addEventListener(
    'pointermove',
    (event) => {
      if (!held.has(event.pointerId)) return;
      const before = measure([...held.values()]);
      held.set(event.pointerId, pointOf(event));
      const { middle, span } = measure([...held.values()]);
      onMove({ x: middle.x - before.middle.x, y: middle.y - before.middle.y });
      if (held.size > 1) onZoom(span / before.span, middle);
    },
    { signal },
  );
  const release = ({ pointerId }: PointerEvent) => held.delete(pointerId);
  element.addEventListener('pointerup', release, { signal });
  element.addEventListener('pointercancel', release, { signal });

  element.addEventListener(
    'wheel',
    (event) => {
      event.preventDefault();
      const turn = Math.min(MAX_TURN, Math.max(-MAX_TURN, event.deltaY));
      onZoom(2 ** (-turn / DOUBLING), pointOf(event));
    },
    { signal, passive: false },
  );
  return () => watching.abort();
}

/** Of two fingers; further ones don't count. */
function measure([a, b = a]: Point[]): { middle: Point; span: number } {
  return {
    middle: { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 },
    span: Math.max(1, Math.hypot(a.x - b.x, a.y - b.y)),
  };
}
