import type { Brand } from '../../world/goods/goods';
import { repeat } from '../scenes/ground';

const turned = (count: number, path: string) =>
  repeat(count, (index) => `<path transform="rotate(${(index * 360) / count})" d="${path}"/>`);
const line = (width: number, path: string) =>
  `<path fill="none" stroke="currentColor" stroke-width="${width}" d="${path}"/>`;
const pale = (path: string) => `<path fill-opacity=".55" d="${path}"/>`;

/** Each within 12 around 0, in one colour. */
const MARKS = [
  // Three blades.
  turned(3, 'M0-1.5C5-3 7-8 3-12-3-11-5-5 0-1.5z'),
  // Two roofs.
  '<path d="M-11 2L0-9 11 2V8L0-3-11 8z"/><path d="M-6 11L0 5l6 6z"/>',
  // A hexagon in another one.
  '<path fill-rule="evenodd" d="M0-12L10.4-6V6L0 12-10.4 6V-6zM0-7.4L-6.4-3.7V3.7L0 7.4 6.4 3.7V-3.7z"/><circle r="2.6"/>',
  // The sun above furrows.
  '<path d="M-10-1a10 10 0 0 1 20 0zM-11 1.6h22v2.6h-22zM-8 6h16v2.6H-8zM-4.5 10.2h9v1.8h-9z"/>',
  // Two peaks.
  `<path d="M-12 9L-3-9 2 1 5-4 12 9z"/>${pale('M-12 11.5h24V10h-24z')}`,
  // A bird.
  '<path d="M-12-6C-7-8-2-5 0 0 2-5 7-8 12-6 7-4 4 2 0 9-4 2-7-4-12-6z"/>',
  // Two arches.
  line(3.4, 'M-10 9V2a10 10 0 0 1 20 0V9M-3.5 9V2a3.5 3.5 0 0 1 7 0V9'),
  // Two seeds.
  turned(2, 'M0 0C9 0 12-6 8-11 1-13-5-7 0 0z'),
  // A folded kite.
  `<path d="M-11-1L11-11 1 11-2 3z"/>${pale('M-11-1L11-11-2 3-7 8z')}`,
  // A leaf with its vein.
  '<path fill-rule="evenodd" d="M-9 10C-13-4-2-11 11-11 11 3 4 12-7 9zM-8 9.4L6-6-4.8 8.6z"/>',
  // Three waves.
  line(3, 'M-11-6q5.5-5 11 0t11 0M-11 1q5.5-5 11 0t11 0M-11 8q5.5-5 11 0t11 0'),
  // A crate in space.
  `<path d="M0-12L10.4-6 0 0-10.4-6z"/>${pale('M-10.4-4.5L-1 1V12L-10.4 6.5z')}<path fill-opacity=".8" d="M10.4-4.5L1 1V12L10.4 6.5z"/>`,
  // The moon and a star.
  '<path d="M4-11A11.5 11.5 0 1 0 11 5 9.5 9.5 0 0 1 4-11z"/><circle cx="7.5" cy="-3.5" r="2.2"/>',
  // Terraces.
  `<path d="M-11 11V5H11v6zM-6 3V-3H11V3z"/>${pale('M-1-5v-6H11v6z')}`,
  // A glint.
  '<path d="M0-12Q1.5-1.5 12 0 1.5 1.5 0 12-1.5 1.5-12 0-1.5-1.5 0-12z"/>',
  // Five petals.
  turned(5, 'M0-2.5C4-5 4.5-9 0-12-4.5-9-4-5 0-2.5z'),
  // Up and away, cut from a disc.
  '<path fill-rule="evenodd" d="M0-12a12 12 0 1 1 0 24 12 12 0 0 1 0-24zM0-7.5L-7 1h4v7h6V1h4z"/>',
  // Two frames that hold each other.
  line(3, 'M-10-10H4V4H-10zM-4-4H10V10H-4z'),
  // A split diamond.
  `<path d="M-1.2-12V12L-11 0z"/>${pale('M1.2-12V12L11 0z')}`,
  // Wind.
  '<path d="M-6-9H12L10-5H-8zM-11-2H9L7 2h-20zM-4 5H6L4 9H-6z"/>',
  // A folded crane.
  `<path d="M-12-8L0 2 3 10-4 6z"/>${pale('M12-11L0 2 3 10z')}<path d="M0 2L4-2 12 4 3 10z"/>`,
  // Half a disc with a wave for its edge.
  '<path d="M-11.5-1A5.75 5.75 0 0 1 0-1 5.75 5.75 0 0 0 11.5-1 11.5 11.5 0 0 1-11.5-1z"/><circle cx="6" cy="-7" r="3"/>',
  // An ear of grain.
  `<path d="M0-12q4 4 0 8-4-4 0-8z"/>${repeat(3, (row) => `<path transform="translate(0 ${row * 5})" d="M-.8 2Q-8 1.5-8-5-1-4.5-.8 2zM.8 2Q8 1.5 8-5 1-4.5.8 2z"/>`)}`,
  // Three cells of a comb.
  ['0 -6.3', '-5.6 3.4', '5.6 3.4']
    .map(
      (place) =>
        `<path transform="translate(${place})" d="M0-5.7L5-2.85V2.85L0 5.7-5 2.85V-2.85z"/>`,
    )
    .join(''),
  // A pinwheel.
  turned(4, 'M0 0V-12L9-6z'),
  // A drop.
  '<path fill-rule="evenodd" d="M0-12C5-5 9-1 9 4A9 8.5 0 0 1-9 4C-9-1-5-5 0-12zM-5 4A5 4.8 0 0 0 0 9V6.5A2.5 2.5 0 0 1-2.5 4z"/>',
  // A ring of dots.
  turned(8, 'M0-11.5a2.7 2.7 0 1 1 0 5.4 2.7 2.7 0 0 1 0-5.4z'),
  // Quarter turns.
  '<path d="M-11-11H0V0A11 11 0 0 1-11-11zM11 11H0V0A11 11 0 0 1 11 11z"/><path fill-opacity=".55" d="M11-11V0H0A11 11 0 0 1 11-11zM-11 11V0H0A11 11 0 0 1-11 11z"/>',
];

/** A brand's mark within 12 around 0. */
export const drawMark = ({ id }: Brand, color: string) =>
  `<g fill="${color}" color="${color}">${MARKS[Number(id % BigInt(MARKS.length))]}</g>`;

export function drawBrandLogo(brand: Brand): string | undefined {
  if (!brand.colors) return undefined;
  const [ground, mark] = brand.colors;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" viewBox="-20 -20 40 40">
<path fill="${ground}" d="M-20-20h40v40h-40z"/>${drawMark(brand, mark)}</svg>`;
}
