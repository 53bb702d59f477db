/** The colours of all emoji: grain for whoever has a face, burnt orange for what they wear. */
export const INK = '#2B2226';
export const GRAIN = '#F6C28A';
export const GRAIN_LIGHT = '#FCDDB5';
export const GRAIN_SHADE = '#E6A165';
export const GRAIN_EDGE = '#B96C35';
export const ORANGE = '#C9652A';
export const ORANGE_SHADE = '#A04A1B';
export const GOLD = '#F0A830';
export const GOLD_SHADE = '#DB8A1E';
export const RED = '#D9434B';
export const RED_SHADE = '#B02F38';
export const GREEN = '#3F9463';
export const GREEN_SHADE = '#2C7049';
export const ROSE = '#EE7F8C';
export const BLUE = '#3D86DB';
export const SKY = '#A9CDF2';
export const STEEL = '#8C949F';
export const NIGHT = '#2A303B';
export const WHITE = '#FFF';

export const fill = (color: string, d: string) => `<path fill="${color}" d="${d}"/>`;

export const line = (color: string, d: string, width = 3) =>
  `<path stroke="${color}" stroke-width="${width}" d="${d}"/>`;

/** Something of grain with an edge, so that it stands out from more grain behind it. */
export const limb = (d: string, width = 5) =>
  line(GRAIN_EDGE, d, width + 2.4) + line(GRAIN_LIGHT, d, width);

export const dot = (color: string, x: number, y: number, radius: number) =>
  `<circle fill="${color}" cx="${x}" cy="${y}" r="${radius}"/>`;

export const oval = (color: string, x: number, y: number, width: number, height: number) =>
  `<ellipse fill="${color}" cx="${x}" cy="${y}" rx="${width / 2}" ry="${height / 2}"/>`;

/** Moves a drawing, then turns and scales it around its own zero point. */
export const put = (drawing: string, x: number, y: number, scale = 1, degrees = 0) =>
  `<g transform="translate(${x} ${y})${degrees ? ` rotate(${degrees})` : ''}${scale === 1 ? '' : ` scale(${scale})`}">${drawing}</g>`;

export const heart = (x: number, y: number, scale = 1, degrees = 0) =>
  put(
    fill(RED, 'M0 5C-8 0-6-5-3-5-1.4-5 0-4 0-2.5 0-4 1.4-5 3-5 6-5 8 0 0 5z'),
    x,
    y,
    scale,
    degrees,
  );

export const drop = (x: number, y: number, scale = 1) =>
  put(fill(BLUE, 'M0-6C2.5-2 4 0 4 2.3a4 4 0 0 1-8 0C-4 0-2.5-2 0-6z'), x, y, scale);

export const picture = (width: number, height: number, drawing: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" fill="none" color="${INK}" stroke-linecap="round" stroke-linejoin="round">${drawing}</svg>`;
