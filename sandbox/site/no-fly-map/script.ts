/**
 * Drives the map from one view object: the ground point in the middle of the screen and the steps
 * per pixel. Fingers and wheel change it at once through drag; keys, buttons and search go through
 * glide. Both end in draw, which keeps the view within the map and writes the viewBox. drag holds
 * the ground under the fingers, so spreading them from 100 to 200 pixels halves the step. One
 * finger that moves at most 8 pixels is a tap, for which show opens the matching answer.
 * Backslashes are doubled because the template literal takes one away.
 */
export const NO_FLY_MAP_SCRIPT = `
const find = (selector) => document.querySelector(selector);
const map = find('svg'), pin = find('.pin'), card = find('section'), field = find('input');
const places = [...document.querySelectorAll('.places button')];
const EAST = 11000, SOUTH = 8000, SEARCH_HEIGHT = 120;

// The map's point in the middle of the screen, and how many of its steps one pixel covers.
const view = { x: -1150, y: 300, step: 15 };

const clamp = (value, end) => Math.min(Math.max(value, -end), end);
const clampStep = (step) => Math.min(Math.max(step, 1), 2 * EAST / innerWidth, 2 * SOUTH / innerHeight);
function draw() {
  const width = innerWidth, height = innerHeight;
  view.step = clampStep(view.step);
  view.x = clamp(view.x, EAST - width * view.step / 2);
  view.y = clamp(view.y, SOUTH - height * view.step / 2);
  const corner = toGround({ x: 0, y: 0 });
  map.setAttribute('viewBox', [corner.x, corner.y, width * view.step, height * view.step].join(' '));
  map.style.setProperty('--step', view.step);
  map.dataset.zoom = view.step > 15 ? 'far' : view.step < 8 ? 'near' : '';
}
const toGround = ({ x, y }) => ({
  x: view.x + (x - innerWidth / 2) * view.step,
  y: view.y + (y - innerHeight / 2) * view.step,
});

let frame;
function glide(to) {
  cancelAnimationFrame(frame);
  const from = { ...view }, start = performance.now();
  const length = matchMedia('(prefers-reduced-motion: reduce)').matches ? 1 : 300;
  const move = (now) => {
    const part = Math.min(Math.max((now - start) / length, 0), 1);
    for (const key in to) view[key] = from[key] + (to[key] - from[key]) * (1 - (1 - part) ** 3);
    draw();
    if (part < 1) frame = requestAnimationFrame(move);
  };
  frame = requestAnimationFrame(move);
}
// How far the middle of the free map, between search and card, lies above the screen's.
const getLift = () => (innerHeight - SEARCH_HEIGHT - card.getBoundingClientRect().top) / 2;
function zoom(factor) {
  const step = clampStep(view.step * factor);
  glide({ y: view.y + getLift() * (step - view.step), step });
}

function show(answer, place, ground) {
  for (const it of card.querySelectorAll('[data-answer]')) it.hidden = it.dataset.answer !== answer;
  for (const it of map.querySelectorAll('.zone')) it.classList.toggle('chosen', it.dataset.zone === answer);
  find('.place').textContent = place;
  find('.place').hidden = !place;
  find('.close').hidden = !ground;
  pin.toggleAttribute('hidden', !ground);
  if (ground) pin.setAttribute('transform', 'translate(' + ground.x + ' ' + ground.y + ')');
}

// What the fingers hold: their middle, and how far apart they are.
const fingers = new Map();
let isTap;
function grip() {
  const [one, other = one] = fingers.values();
  return {
    x: (one.x + other.x) / 2,
    y: (one.y + other.y) / 2,
    spread: Math.hypot(one.x - other.x, one.y - other.y) || 1,
  };
}
// The ground that was under the old spot comes to lie under the new one.
function drag(old, now, factor) {
  const ground = toGround(old);
  view.step *= factor;
  draw();
  const moved = toGround(now);
  view.x += ground.x - moved.x;
  view.y += ground.y - moved.y;
  draw();
}
map.addEventListener('pointerdown', (event) => {
  cancelAnimationFrame(frame);
  map.setPointerCapture(event.pointerId);
  fingers.set(event.pointerId, { x: event.clientX, y: event.clientY, startX: event.clientX, startY: event.clientY });
  isTap = fingers.size === 1;
});
map.addEventListener('pointermove', (event) => {
  const finger = fingers.get(event.pointerId);
  if (!finger) return;
  if (Math.hypot(event.clientX - finger.startX, event.clientY - finger.startY) > 8) isTap = false;
  if (isTap) return;
  const old = grip();
  Object.assign(finger, { x: event.clientX, y: event.clientY });
  const now = grip();
  drag(old, now, old.spread / now.spread);
});
map.addEventListener('pointerup', (event) => {
  if (!fingers.delete(event.pointerId) || !isTap) return;
  const ground = toGround(event);
  show(document.elementFromPoint(event.clientX, event.clientY).dataset.zone ?? '', '', ground);
  const hidden = event.clientY + 16 - card.getBoundingClientRect().top;
  if (hidden > 0) glide({ y: view.y + hidden * view.step });
});
map.addEventListener('pointercancel', (event) => fingers.delete(event.pointerId));
map.addEventListener('wheel', (event) => {
  event.preventDefault();
  drag(event, event, Math.exp(event.deltaY / 500));
}, { passive: false });

const KEYS = { ArrowLeft: [-1, 0], ArrowRight: [1, 0], ArrowUp: [0, -1], ArrowDown: [0, 1] };
map.addEventListener('keydown', ({ key }) => {
  if (key === '+' || key === '=') zoom(0.5);
  if (key === '-') zoom(2);
  const [x, y] = KEYS[key] ?? [0, 0];
  if (x || y) glide({ x: view.x + x * 80 * view.step, y: view.y + y * 80 * view.step });
});

function filter() {
  const text = field.value.replace(/\\s|安徽省|合肥市?/g, '');
  for (const place of places) place.hidden = !place.textContent.replace(/\\s/g, '').includes(text);
  find('.places p').hidden = places.some((place) => !place.hidden);
}
function choose(place) {
  const x = Number(place.dataset.x), y = Number(place.dataset.y);
  field.value = '';
  filter();
  document.activeElement.blur();
  show(place.dataset.zone, place.querySelector('span').textContent, { x, y });
  const step = Math.min(view.step, 10);
  glide({ x, y: y + getLift() * step, step });
}
field.addEventListener('input', filter);
// Some browsers give a pressed button no focus: the list would close before the press counts.
find('.places').addEventListener('mousedown', (event) => event.preventDefault());
for (const place of places) place.addEventListener('click', () => choose(place));
find('form').addEventListener('submit', (event) => {
  event.preventDefault();
  const place = places.find((it) => !it.hidden);
  if (field.value && place) choose(place);
});
find('form').addEventListener('keydown', ({ key }) => key === 'Escape' && document.activeElement.blur());

const [closer, farther] = document.querySelectorAll('.zoom button');
closer.addEventListener('click', () => zoom(0.5));
farther.addEventListener('click', () => zoom(2));
find('.close').addEventListener('click', () => show('start', ''));
addEventListener('resize', draw);
draw();
`;
