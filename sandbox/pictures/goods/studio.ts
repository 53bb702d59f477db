import { FONT } from './type-setting';

/** The square picture for cards, or one of the wide ones for the page. */
export type View = 'card' | 1 | 2 | 3 | 4;

/** 400 by 400 for a card, 480 by 360 for the page. */
export function frame(view: View, art: string): string {
  const [width, height] = view === 'card' ? [400, 400] : [480, 360];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 2}" height="${height * 2}" viewBox="0 0 ${width} ${height}" ${FONT}>
${art}</svg>`;
}

/** Where new goods stand. */
export const STUDIO = `<radialGradient id="ground" cy=".42" r=".75"><stop stop-color="#FCFBF9"/><stop offset="1" stop-color="#E3DED6"/></radialGradient>
<path fill="url(#ground)" d="M0 0h480v400H0z"/>`;

/** Where used ones stand. */
export const WORKSHOP = `<linearGradient id="ground" x2="0" y2="1"><stop stop-color="#C9C5BC"/><stop offset="1" stop-color="#DEDAD2"/></linearGradient>
<path fill="#E9E4DA" d="M0 0h480v400H0z"/><path fill="#D8D3C7" d="M0 92h480v34H0z"/><path fill="url(#ground)" d="M0 126h480v274H0z"/>
<path stroke="#B9B4AA" stroke-width="1.5" d="M0 126h480M60 126L-60 400M330 126l90 274"/>`;
