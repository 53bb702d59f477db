/*
 * Builds landscapes of 480 by 360 as SVG text, made once as the module loads. Small functions draw
 * a hill, peak, flame, house or greenhouse frame from a few numbers, and the scenes stack them
 * from back to front, so the order in each string decides what hides what. Nearness is shown by
 * size, by wider spacing and by a lower place in the picture.
 */
import { drawLand, repeat } from './ground';

/**
 * Fills the whole frame, for the scenes that don't start with drawLand.
 */
const SKY = 'M0 0h480v360H0z';

/** Rows of bushes along a hill's ridge, the wider the nearer. */
const drawTeaHill = (ridge: string, rows: number, width: number) =>
  `<path fill="#5B8450" d="${ridge}V400H-20z"/>${repeat(rows, (row) => {
    const y = row * width * (1 + row * 0.07);
    const size = width * (1 + row * 0.14);
    return `<g fill="none" transform="translate(0 ${y.toFixed(1)})"><path stroke="#47703F" stroke-width="${(size * 0.78).toFixed(1)}" d="${ridge}"/>
<path stroke="#7FA763" stroke-width="${(size * 0.42).toFixed(1)}" transform="translate(0 ${-width / 6})" d="${ridge}"/></g>`;
  })}`;

/**
 * The point is the summit, not the foot, which lies 200 times the size below it. The middle peak
 * at y 56 with size 1.25 reaches down to 306, where the snowfield painted afterwards covers its
 * straight lower edge.
 */
const drawPeak = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path fill="#93AEC2" d="M0 0L-150 200h320z"/><path fill="#7893A9" d="M0 0l170 200H24l10-60-24-40z"/>
<path fill="#FBFCFD" d="M0 0L-84 112l26-8 18 28 24-34 20 30 8-28z"/><path fill="#D3E0EA" d="M0 0L98 116 72 106 58 130 36 100 20 124 12 100z"/></g>`;

const FIRS = repeat(13, (index) => {
  // Thirteen trees from x 0 to 480, so the row runs off both edges. Place, size and colour repeat
  // after 3, 4 and 2 trees, so the same mix returns only after twelve. Tree 5 stands at 200 + 14 =
  // 214 with size 0.9 + 0.16 = 1.06.
  const x = index * 40 + (index % 3) * 7;
  const size = 0.9 + ((index * 5) % 4) * 0.16;
  return `<path fill="${index % 2 ? '#2F3A35' : '#3E4B41'}" transform="translate(${x} 352) scale(${size.toFixed(2)})" d="M0-96l18 34H9l18 32H13l20 34h-66l20-34h-14l18-32h-9z"/>`;
});
/**
 * The point is the middle of the foot, and the flame rises 88 times the size above it. The scene
 * paints the firs after the flames, so they stand in front of the fire.
 */
const drawFlame = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path fill="#D9622B" d="M-34 0c-12-30 8-44 10-68 14 8 16 20 16 28 8-14 8-32 4-48 24 16 44 50 34 88z"/>
<path fill="#F2B04B" d="M-18 0c-6-18 6-26 8-40 8 6 10 14 10 20 4-6 6-12 6-20 12 12 18 26 12 40z"/></g>`;

/**
 * Stands on y, with its walls 120 wide and the top of the gable 80 high at size 1. The village
 * paints its largest and lowest house last, as the nearest one.
 */
export const drawHouse = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path fill="#F4F0E8" d="M-60-50H60V0H-60z"/><path fill="#D8D2C6" d="M24-62h40V0H24z"/>
<path fill="#F4F0E8" d="M-72-60h16v-14h30v14h16V0h-62z"/><path fill="#343942" d="M-76-66h16v-14h38v14H-6v8h-24v-14h-22v14h-24z"/>
<path fill="#4C5560" d="M-10-50l10-20h64l12 20z"/><path fill="#6A4A35" d="M-48-26h16V0h-16z"/><path fill="#5F7686" d="M8-36h14v14H8zM38-36h14v14H38z"/></g>`;

/** The bare frame of a long greenhouse that runs to the horizon, from `x` in front to `far` behind. */
const drawTunnel = (x: number, far: number) =>
  repeat(11, (rib) => {
    // Runs from 0 at the horizon to 1 in front. The power crowds the far ribs together as distance
    // does: rib 5 of 10 gets about 0.29 and stands at y 247, not halfway down at 278. Far ribs
    // come first, so nearer ones are painted over them.
    const near = (rib / 10) ** 1.8;
    const [middle, ground] = [far + (x - far) * near, 206 + 144 * near];
    // Half the width of the arch and its height, from 12 by 9 far away to 120 by 140 in front. The
    // beds of strawberries narrow from 72 to 6 on either side of the same middle, so they stay
    // under the frame.
    const [width, height] = [12 + 108 * near, 9 + 131 * near];
    // The arc starts at the left foot and ends twice the half width further right; its last flag,
    // 1, sends it over the top, while 0 would hang it below the ground.
    return `<path fill="none" stroke="#F6F8F5" stroke-width="${(1 + near * 5).toFixed(1)}" d="M${(middle - width).toFixed(1)} ${ground.toFixed(1)}a${width.toFixed(1)} ${height.toFixed(1)} 0 0 1 ${(width * 2).toFixed(1)} 0"/>`;
  });

/** Young plants on the beds below a frame. */
const drawStrawberries = (x: number, far: number) =>
  `<path stroke="#5F7F55" stroke-width="15" stroke-linecap="round" stroke-dasharray="2 19" d="${repeat(4, (bed) => `M${x + bed * 48 - 72} 350L${far + bed * 4 - 6} 212`)}"/>`;

/**
 * The three tea hills go from far to near, each closing its ridge down to y 400 and covering the
 * one behind. A ridge has to start and end outside the frame or behind a nearer hill, or the edge
 * of its fill would show.
 */
export const COUNTRY_SCENES = {
  greenhouses: `${drawLand({ sky: '#E2E9E8', hills: '#AFC0AF', soil: '#B89B78' })}<path fill="#CDB595" d="M232 204h16l52 156H180z"/>${drawStrawberries(72, 214)}${drawStrawberries(408, 266)}${drawTunnel(72, 214)}${drawTunnel(408, 266)}`,
  tea: `<path fill="#E9EDE4" d="${SKY}"/><circle cx="76" cy="84" r="26" fill="#FBF5EA"/><path fill="#BDCBBB" d="M0 210l90-70 80 50 110-90 90 70 110-60v250H0z"/>
${drawTeaHill('M180 330C240 240 320 176 400 178S500 214 520 230', 9, 15)}
${drawTeaHill('M-20 262C50 190 110 168 176 186S290 260 330 330', 9, 15)}
${drawTeaHill('M-20 330C100 270 220 262 320 292S460 330 520 318', 4, 18)}`,
  snow: `<path fill="#B9CEDD" d="${SKY}"/>${drawPeak(70, 130, 0.8)}${drawPeak(420, 116, 0.9)}${drawPeak(236, 56, 1.25)}<path fill="#E3ECF2" d="M0 288q120-40 240-12t240-20v104H0z"/><path fill="#C8D7E2" d="M0 330q160-30 300-6t180-14v50H0z"/>`,
  fire: `<path fill="#EBCDB4" d="${SKY}"/><path fill="#C9AE9C" d="M140 300c-50-70 20-100-6-150S170 40 260 34 400 10 480 0v230q-80 20-130 70z"/>
<path fill="#AE9586" d="M216 300c-30-60 24-76 6-120s50-76 120-84 100-24 138-30v110c-80 0-90 30-110 60s-40 34-50 64z"/>
<path fill="#A8684A" d="M0 250q110-60 230-26t250-40v176H0z"/><path fill="#7A4832" d="M0 300q140-44 260-16t220-30v106H0z"/>
${drawFlame(196, 300, 1.1)}${drawFlame(262, 306, 1.3)}${drawFlame(326, 300, 0.9)}${FIRS}`,
  river: `${drawLand({ sky: '#E2E9E8', hills: '#AFC0AF', soil: '#8FAA78' })}<path fill="#7C9A68" d="M0 232q90-16 150 0t60 40-90 88H0zM480 224q-110 4-130 24t60 50 70 62z"/>
<path fill="#8DB5C4" d="M262 200h26c10 20-70 22-64 44s150 30 146 70-40 36-50 46H60c30-50 150-50 140-80s-60-30-40-52 90-14 102-28z"/>
<path fill="none" stroke="#C6DCE3" stroke-width="4" stroke-linecap="round" d="M214 232h34M236 268h52M300 300h44M150 322h50M120 344h70M290 336h40"/>
<path fill="#FFF" d="M204 284h92l-18 24h-62z"/><path fill="#C9652A" d="M209 291h82l-5 7h-72z"/><path fill="#34506B" d="M230 266h36l8 18h-44z"/>`,
  village: `<path fill="#E9E6DD" d="${SKY}"/><circle cx="60" cy="76" r="26" fill="#FBF3E6"/><path fill="#B4C2B0" d="M0 210l100-80 90 50 100-70 110 70 80-40v120H0z"/><path fill="#93AB7C" d="M0 214q120-24 240-8t240-10v164H0z"/>
${drawHouse(92, 238, 0.9)}${drawHouse(404, 234, 0.8)}${drawHouse(330, 262, 1.05)}
<path fill="#D6CDBD" d="M206 214h22c6 30-50 44-20 70s130 40 150 76H90c0-50 60-60 70-90s50-30 46-56z"/>`,
};
