/**
 * How a stroke looks, as text for the canvas script. A stroke is a list of places.
 *
 * Each piece bends from the middle between two places to the next middle, so that pieces meet without
 * a corner. It is made of dots, because a line of the canvas has one width.
 */
export const LINE_SCRIPT = `
  const SMALLEST_STEP = 3;
  const FASTEST_PER_MS = 1.5;
  /** How fast a line may swell or thin along its way: faster, it would look knotted. */
  const WIDTH_SLOPE = 0.06;
  const DOT_DISTANCE = 0.5;

  function distance(a, b) {
    return Math.hypot(b.x - a.x, b.y - a.y);
  }

  function between(a, b, part) {
    const mix = (key) => a[key] + (b[key] - a[key]) * part;
    return { x: mix('x'), y: mix('y'), width: mix('width') };
  }

  function addPlace(stroke, { x, y, time }, { minWidth, maxWidth, velocityFilterWeight }) {
    const last = stroke[stroke.length - 1];
    const step = distance(last, { x, y });
    if (step < SMALLEST_STEP) return false;
    const latest = step / Math.max(1, time - last.time);
    const speed = velocityFilterWeight * latest + (1 - velocityFilterWeight) * last.speed;
    const wanted = maxWidth - (maxWidth - minWidth) * Math.min(1, speed / FASTEST_PER_MS);
    const change = WIDTH_SLOPE * step;
    const width = Math.max(last.width - change, Math.min(last.width + change, wanted));
    return stroke.push({ x, y, time, speed, width });
  }

  function drawPiece(brush, stroke, index) {
    const place = (index) => stroke[Math.max(0, Math.min(index, stroke.length - 1))];
    const bend = place(index - 1);
    const from = between(place(index - 2), bend, 0.5);
    const to = between(bend, place(index), 0.5);
    const dots = Math.ceil((distance(from, bend) + distance(bend, to)) / DOT_DISTANCE) || 1;
    brush.beginPath();
    for (let dot = 1; dot <= dots; dot++) {
      const part = dot / dots;
      const { x, y, width } = between(between(from, bend, part), between(bend, to, part), part);
      brush.moveTo(x + width / 2, y);
      brush.arc(x, y, width / 2, 0, 2 * Math.PI);
    }
    brush.fill();
  }

  /** One piece more than places: the last one leads from the last middle to the end. */
  function drawStroke(brush, stroke) {
    for (let index = 0; index <= stroke.length; index++) drawPiece(brush, stroke, index);
  }
`;
