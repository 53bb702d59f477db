/*
 * Draws covers that show things rather than places with a drone at work: a map, a paper and
 * batteries. They are SVG fragments without an outer element, laid out on 480 by 360 and put
 * together once while the module loads. Later shapes cover earlier ones, so the order of the paths
 * matters.
 */
import { repeat } from '../scenes/ground';
import { drawTitle } from './title';

/**
 * Roads come after the river and so cross over it. The two circles around 312, 172 and the one on
 * the left are translucent, which keeps the map readable beneath them. The aircraft and the pin
 * come after their circles and stay opaque.
 */
const AIRSPACE_MAP = `<path fill="#EAE5D6" d="M0 0h480v360H0z"/><path fill="#D3DDBF" d="M0 0h150l40 90-70 80H0zM300 230l90-50 90 20v160H270zM330 0h150v70l-90 30z"/>
<path fill="none" stroke="#9FC3D3" stroke-width="30" d="M-10 280q100-40 150 10t110 80"/>
<path fill="none" stroke="#FFF" stroke-width="13" d="M-10 110l200 40 300-70M190 150l60 220M330 0l20 110 140 120"/><path fill="none" stroke="#E3B45C" stroke-width="5" d="M-10 110l200 40 300-70"/>
<circle cx="312" cy="172" r="124" fill="#E3A03F" fill-opacity=".28" stroke="#D18A26" stroke-width="4" stroke-dasharray="14 9"/>
<circle cx="312" cy="172" r="74" fill="#D84F55" fill-opacity=".5" stroke="#C23A41" stroke-width="5"/>
<path fill="#FFF" d="M305 130q7-18 14 0v26l41 26v13l-41-14v25l13 10v9l-20-6-20 6v-9l13-10v-25l-41 14v-13l41-26z"/>
<circle cx="96" cy="216" r="58" fill="#2E8B61" fill-opacity=".3" stroke="#2E8B61" stroke-width="4"/>
<ellipse cx="96" cy="222" rx="18" ry="6" fill="#111318" fill-opacity=".3"/><path fill="#C9652A" d="M96 222c-24-32-40-48-40-72a40 40 0 0 1 80 0c0 24-16 40-40 72z"/><circle cx="96" cy="150" r="15" fill="#FFF"/>`;

/**
 * Lies around 0 and reaches 22 from it, about half the radius of the ring in which it is set.
 */
const STAR = 'M0-22L5-7H21L8 3L13 18L0 9L-13 18L-8 3L-21-7H-5z';

/**
 * The paper runs from 118 to 370, so its middle is 244; the title stands at 245 to make up for the
 * letter spacing. The stamp comes after the grey lines because it lies over some of them.
 */
const DOCUMENT = `<path fill="#D8BE9F" d="M0 0h480v360H0z"/><path fill="#C9AC8A" d="M0 90h480v4H0zM0 196h480v4H0zM0 300h480v4H0z"/>
<path fill="#34506B" d="M60 70l230-36 60 330H110z"/><path fill="#111318" fill-opacity=".16" d="M130 52h252v320H130z"/><path fill="#FDFBF6" d="M118 40h252v330H118z"/>
${drawTitle('管理办法', 245, 94, 38, '#C8372D')}
<path fill="#C8372D" d="M140 110h208v5H140z"/><path fill="#9A9DA3" d="M190 134h108v9H190zM158 162h190v7H158zM140 182h208v7H140zM140 202h208v7H140zM140 222h140v7H140zM158 250h190v7H158zM140 270h120v7H140z"/>
<g transform="translate(306 274) rotate(-8)" fill="none" stroke="#C8372D"><circle r="46" stroke-width="6"/><path fill="#C8372D" stroke="none" d="${STAR}"/></g>
<g transform="translate(420 210) rotate(18)"><path fill="#232832" d="M-9-120H9V50H-9z"/><path fill="#C9652A" d="M-9-120H9v20H-9z"/><path fill="#EDEBE6" d="M-9 50H9L0 84z"/></g>`;

/** A drone's battery, 100 wide and standing on 0, with so many of its four lights on. */
const drawBattery = (x: number, y: number, size: number, lights: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path fill="#111318" d="M-28-128v-14q0-8 8-8h40q8 0 8 8v14H18v-12h-36v12z"/>
<path fill="#2B303A" d="M-50-118q0-10 10-10h80q10 0 10 10V0H-50z"/><path fill="#17191E" d="M30-128h10q10 0 10 10V0H30z"/>
<path fill="#C9652A" d="M-38-106h56v52h-56z"/><path fill="#FFF" d="M-6-102l-18 26h12l-4 20 20-28H-8z"/>
${repeat(4, (light) => `<path fill="${light < lights ? '#5BC48B' : '#5F636A'}" d="M${light * 14 - 38}-38h10v16h-10z"/>`)}</g>`;

/**
 * All three stand on 276, and the rack, painted last, starts at 272 and hides their feet. The
 * middle battery follows the outer two because it overlaps each by 5. Its four lights are all on,
 * the others have two and three: a light is green while its index is below the count.
 */
const BATTERIES = `<path fill="#F1E6DB" d="M0 0h480v360H0z"/><circle cx="240" cy="150" r="130" fill="#E9CDB9"/><path fill="#D8C9B8" d="M0 286h480v74H0z"/>
${drawBattery(110, 276, 1.2, 2)}${drawBattery(370, 276, 1.2, 3)}${drawBattery(240, 276, 1.5, 4)}
<path fill="#4C5560" d="M30 272h420v40H30z"/><path fill="#343942" d="M30 300h420v14H30z"/><path fill="#5BC48B" d="M54 284h40v8H54z"/>`;

export const STILL_COVERS = {
  'airspace-map': AIRSPACE_MAP,
  battery: BATTERIES,
  'policy-document': DOCUMENT,
};
