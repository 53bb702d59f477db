interface Look {
  cloth: string;
  /** A straw hat, a helmet or nothing but hair. */
  hat?: string;
  /** Drawn on the back, before the arm. */
  load?: string;
}

const TROUSERS = '#343942';

const limb = (color: string, width: number, x: number, y: number, length: number, swing: number) =>
  `<path stroke="${color}" stroke-width="${width}" stroke-linecap="round" d="M${x} ${y}L${(x + Math.sin(swing) * length).toFixed(1)} ${(y + Math.cos(swing) * length).toFixed(1)}"/>`;

/** Somebody seen from the side who looks to the right, 100 high and standing on 0; `stride` is the angle between the legs. */
export const drawPerson = (
  stride: number,
  { cloth, hat, load = '' }: Look,
) => `${limb(TROUSERS, 11, -1, -44, 39, -stride)}${limb(TROUSERS, 11, 1, -44, 39, stride)}
${load}<path fill="${cloth}" d="M-11-44q-3-30 5-36h11q8 8 6 36z"/>${limb(cloth, 8, 0, -73, 25, stride * 0.8)}
<circle cx="2" cy="-90" r="9.5" fill="#E6B78F"/><path fill="#1B1D22" d="M-8-87q-3-14 10-14 9 0 10 7-9-1-12 1 0 8-8 6z"/>
${hat ? `<path fill="${hat}" d="M-14-93q16-5 32 0-4-5-8-5-2-8-8-8t-8 8q-4 0-8 5z"/>` : ''}`;
