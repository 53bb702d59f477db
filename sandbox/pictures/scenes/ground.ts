/** Joins what is drawn for each number from 0. */
export const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

interface Land {
  sky: string;
  hills: string;
  soil: string;
  /** Middle and size of the sun, or of the moon. */
  sun?: readonly [x: number, y: number, size: number];
}

/** Flat land that ends at 200. */
export const drawLand = ({ sky, hills, soil, sun: [x, y, size] = [424, 76, 26] }: Land) =>
  `<path fill="${sky}" d="M0 0h480v360H0z"/><circle cx="${x}" cy="${y}" r="${size}" fill="#FBF0E4"/>
<path fill="${hills}" d="M0 190q70-44 130-20t120-12 110 6 120-18v70H0z"/><path fill="${soil}" d="M0 200h480v160H0z"/>`;

/** How far apart rows that run to the horizon are at a height. */
const rowGap = (y: number) => 13 + ((y - 206) * 65) / 154;

/** Where a row is at a height; row 0 runs down the middle. */
export const onRow = (row: number, y: number) => Math.round(240 + row * rowGap(y));

/** A piece of land between two rows and two heights; `lean` moves its far end by so many rows. */
export const plot = (left: number, right: number, far: number, near: number, lean = 0) =>
  `M${onRow(left + lean, far)} ${far}H${onRow(right + lean, far)}L${onRow(right, near)} ${near}H${onRow(left, near)}z`;

/** Draws a thing on every row at each height, the larger the nearer. */
export const onRows = (heights: number[], draw: (place: string) => string) =>
  heights
    .map((y) =>
      repeat(15, (index) =>
        draw(`translate(${onRow(index - 7, y)} ${y}) scale(${(rowGap(y) / 78).toFixed(2)})`),
      ),
    )
    .join('');
