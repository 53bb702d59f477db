/*
 * Draws the single things that are laid over a view, each as an SVG group. The shapes are written
 * around a 0 0 of their own, mostly the point they stand on, and one helper moves and scales them
 * to where the caller wants them. What a pickup carries is painted before its body, so the side of
 * the bed hides the lower edge of the load. The load also grows with the pickup: a drone of size
 * 0.8 on a pickup of size 1.6 comes out at 1.28.
 */
import { repeat } from '../scenes/ground';

/**
 * The move stands before the scale, so x and y count in the units of the surrounding picture and
 * aren't multiplied by the size. A thing that stands on 0 therefore keeps its feet at y whatever
 * its size. Lines grow thicker with the size as well.
 */
const place = (x: number, y: number, size: number, drawing: string) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${drawing}</g>`;

/**
 * The flown line on the controller's screen, continued from the M-36 32 written before it. The
 * lanes lie at x -36, -18, 0, 18 and 36. Even rows run down from -22 to 26 and odd ones back up,
 * so each starts at the height where the last one ended. Five rows end at 36 26, where the round
 * marker is drawn; another number or spacing of rows needs the marker moved.
 */
const TRACK = repeat(5, (row) => {
  const x = row * 18 - 36;
  return row % 2 ? `L${x} 26V-22` : `L${x}-22V26`;
});

/** Its screen shows what has been flown; 200 wide, around a point. */
export const drawController = (x: number, y: number, size: number) =>
  place(
    x,
    y,
    size,
    `<path stroke="#17191E" stroke-width="7" stroke-linecap="round" d="M-62-52l-18-46M62-52l18-46"/>
<path fill="#2B303A" d="M-100-30q0-26 26-26H74q26 0 26 26l-8 72q-4 24-26 24H-66q-22 0-26-24z"/><path fill="#17191E" d="M74-56q26 0 26 26l-8 72q-4 24-26 24H54q20-60 20-122z"/>
<path fill="#7FA069" d="M-52-42H52v84H-52z"/><path fill="#A9BF8C" d="M-52-42H14L-8 42h-44z"/><path fill="none" stroke="#C9652A" stroke-width="4" stroke-linejoin="round" d="M-36 32${TRACK}"/>
<circle cx="36" cy="26" r="7" fill="#FFF"/><circle cx="36" cy="26" r="4" fill="#C9652A"/>
<circle cx="-74" cy="6" r="14" fill="#111318"/><circle cx="-74" cy="2" r="8" fill="#5F636A"/><circle cx="74" cy="6" r="14" fill="#111318"/><circle cx="74" cy="2" r="8" fill="#5F636A"/>`,
  );

/** Seen from the side, 220 wide and standing on 0; what it carries stands on its bed. */
export const drawPickup = (x: number, y: number, size: number, load = '') =>
  place(
    x,
    y,
    size,
    `<g transform="translate(-52 -48)">${load}</g><path fill="#EDEBE6" d="M-110-50H4v-40q2-8 10-8h34q8 0 12 8l16 36 26 8q8 3 8 12v20h-220z"/>
<path fill="#C9C4BA" d="M-110-28h220v14h-220zM4-50h5v34H4z"/><path fill="#5F7686" d="M14-88h20v34H14zM40-88h6l14 34H40z"/><path fill="#C9652A" d="M-110-40H4v6h-114z"/>
<path fill="#E3B45C" d="M100-40h10v8h-10z"/>${[-66, 68]
      .map(
        (wheel) =>
          `<circle cx="${wheel}" cy="-15" r="20" fill="#17191E"/><circle cx="${wheel}" cy="-15" r="9" fill="#B4BAC4"/>`,
      )
      .join('')}`,
  );

/** A white bird in shallow water, 90 high. */
export const drawEgret = (x: number, y: number, size: number) =>
  place(
    x,
    y,
    size,
    `<path stroke="#232832" stroke-width="3" d="M-4-34V0M6-34V0"/><path fill="#FFF" d="M-34-30q6-24 30-28 20-2 24 6 2-14-6-22-10-10 2-18 12-4 14 8-2 6-8 7 12 12 10 28-2 24-30 24-18 0-36-5z"/>
<path fill="#D5DEE0" d="M-34-30q20-2 34-14-4 20 6 19-24 4-40-5z"/><path fill="#D9A441" d="M28-87l24 7-24 3z"/><circle cx="21" cy="-85" r="1.4" fill="#17191E"/>`,
  );

/** It sits and looks to the right, 100 high. */
export const drawDog = (x: number, y: number, size: number) =>
  place(
    x,
    y,
    size,
    `<path fill="none" stroke="#A8692F" stroke-width="10" stroke-linecap="round" d="M-30-8q-24-4-20-28"/><path fill="#C98A4B" d="M-36 0q-6-34 16-48 8-8 10-18h26q8 30 2 66z"/>
<path fill="#A8692F" d="M-36 0q-4-26 14-28 18 4 12 28z"/><path fill="#F4E8D6" d="M8-56q12 6 8 56H6z"/><path fill="#C98A4B" d="M-14-62q-6-34 20-36 14 0 18 14l16 6q2 14-14 16-16 10-40 0z"/>
<path fill="#8A5527" d="M-12-92q-12 4-10 30 14 2 16-24z"/><path fill="#F4E8D6" d="M20-80l20 2q2 14-14 16-8 0-10-8z"/><circle cx="16" cy="-82" r="3.5" fill="#17191E"/><circle cx="39" cy="-77" r="4" fill="#17191E"/><path fill="#C9652A" d="M-14-64q20 12 38 4v8q-18 8-38-4z"/>`,
  );

/** It stands on 0 and is 170 high. */
export const drawOldTree = (x: number, y: number, size: number) =>
  place(
    x,
    y,
    size,
    `<path fill="#5A4030" d="M-12 0q6-40-2-80h28q-6 44 6 80z"/><g fill="#486443"><circle cx="38" cy="-90" r="38"/><circle cx="-4" cy="-84" r="30"/></g>
<g fill="#5F7F55"><circle cx="-36" cy="-94" r="36"/><circle cx="2" cy="-124" r="44"/></g>`,
  );

/** Four worn blades on a stick, standing on 0 and 180 high. */
export const drawPinwheel = (x: number, y: number, size: number) =>
  place(
    x,
    y,
    size,
    `<path stroke="#8F6238" stroke-width="7" stroke-linecap="round" d="M0-120V0"/>${[
      12, 102, 192, 282,
    ]
      .map(
        (angle) =>
          `<g transform="translate(0 -120) rotate(${angle})"><path fill="#232832" d="M-4 0q-16-34 2-68 18 30 6 68z"/><path fill="#C9652A" d="M-2-68q9 12 11 26l-18 2q0-16 7-28z"/></g>`,
      )
      .join('')}<circle cy="-120" r="8" fill="#D9A441"/>`,
  );

/**
 * Remainders scatter the grains without chance, so the picture is the same at each start. Grain 3
 * lies at 111 % 76 - 78 = -43 and 69 % 84 - 41 = 28. The middles stay within -78 to -3 across and
 * -41 to 42 down, which keeps whole grains on the white rice, from -84 to 4 and -48 to 50. The egg
 * is painted later and covers those beneath it.
 */
const RICE = repeat(
  26,
  (grain) =>
    `<ellipse cx="${((grain * 37) % 76) - 78}" cy="${((grain * 23) % 84) - 41}" rx="4" ry="2"/>`,
);

/** An open box from above, 200 wide, around a point. */
export const drawLunch = (x: number, y: number, size: number) =>
  place(
    x,
    y,
    size,
    `<path fill="#111318" fill-opacity=".18" d="M-92-56H108V74H-92z"/><rect x="-100" y="-64" width="200" height="130" rx="20" fill="#B4BAC4"/><rect x="-92" y="-56" width="184" height="114" rx="14" fill="#DDE0E4"/>
<path fill="#FBF8F2" d="M-84-48H4v98h-88z"/><g fill="#E3DCCD">${RICE}</g><path fill="#5F8A4C" d="M12-48h72v44H12z"/><path fill="#7FA763" d="M18-42q18-6 28 8 14-14 32 0-4 24-28 24-26 2-32-32z"/>
<path fill="#A2522A" d="M12 4h72v46H12z"/><path fill="#C9753F" d="M20 12h24v14H20zM50 22h26v14H50zM24 32h20v12H24z"/><circle cx="-38" cy="-4" r="25" fill="#FFF"/><circle cx="-36" cy="-2" r="12" fill="#E3A03F"/>
<path stroke="#8A5E3C" stroke-width="6" stroke-linecap="round" d="M-70 96L96 74M-66 108L100 90"/>`,
  );
