/*
 * Draws the covers that are set outdoors, as SVG fragments without an outer element. The constants
 * are put together while the module loads, from land or a ready scene, then things on the ground,
 * then drones. Stars, legs and tail rings are computed from their index and not by chance, so the
 * pictures come out the same each time.
 */
import { drawDrone, drawDroneAtWork } from '../drone-at-work';
import { DRONE_SCENES } from '../drone-scenes';
import { drawOnlooker } from '../onlookers';
import { drawLand, repeat } from '../scenes/ground';

/**
 * Stands on 0, so y is the ground under it.
 */
const drawCone = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path fill="#AA501E" d="M-20-6h40V0h-40z"/><path fill="#E0702F" d="M-5-52H5L16-6h-32z"/><path fill="#FFF" d="M-8-38H8l3 12h-22z"/></g>`;

/**
 * Drone and landing circle share x 190. The last two paths have fixed coordinates that fit the
 * onlooker at 392, so they must move along with it.
 */
const TRAINING_FIELD = `${drawLand({ sky: '#DCE6EA', hills: '#A9BDAF', soil: '#8FAA78' })}
<path fill="#B9BDC0" d="M40 216h400l110 144H-70z"/><path fill="none" stroke="#FFF" stroke-width="5" d="M-26 360L64 226h352l90 134"/>
<ellipse cx="190" cy="284" rx="118" ry="34" fill="#FFF"/><ellipse cx="190" cy="284" rx="104" ry="28" fill="#C9652A"/><path fill="#FFF" d="M150 268h20l-3 11h46l-3-11h20l8 32h-24l-3-12h-42l-3 12h-24z"/>
${drawCone(66, 246, 0.8)}${drawCone(306, 246, 0.8)}${drawCone(36, 336, 1.2)}${drawDrone('white', 190, 130, 2.4)}
${drawOnlooker(0, 392, 362, 1.9)}<path fill="#F5F5F3" d="M350 214c-3-38 14-54 42-54s45 16 42 54q-42 10-84 0z"/><path fill="#D3D5DA" d="M404 161c24 4 32 22 30 53q-12 3-22 4 2-36-8-57z"/>`;

/**
 * Stands on 0 as well. The white stripes end at 132, since the crossbar at 146 is 26 thick and
 * reaches down to 133.
 */
const drawGate = (x: number, y: number, size: number, color: string) =>
  `<g transform="translate(${x} ${y}) scale(${size})" fill="none" stroke-width="26"><path stroke="${color}" stroke-linejoin="round" d="M-78 0v-146H78V0"/>
<path stroke="#FFF" stroke-dasharray="22 22" d="M-78 0v-132M78 0v-132"/></g>`;

/**
 * The far gate and its drone come at a smaller size than the near pair. A negative tilt lifts the
 * right side.
 */
const RACE = `${drawLand({ sky: '#F3DECB', hills: '#D3A88A', soil: '#A9B88A' })}<path fill="#8BA06F" d="M0 262q240-44 480 0v98H0z"/>
<path fill="#FFF" fill-opacity=".7" d="M-20 262l150-52 3 10zM-10 304l160-56 3 10zM0 222l120-42 3 9z"/>
${drawGate(400, 244, 0.6, '#34506B')}${drawGate(166, 334, 1.5, '#C9652A')}
${drawDrone('orange', 206, 204, 2.2, -14)}${drawDrone('blue', 396, 190, 1, -14)}`;

/**
 * Remainders scatter the stars. Index 5 gives x 1230 % 480 = 270, y 36 + 425 % 110 = 131 and a
 * radius of 2.4. With y from 36 to 145 they stay in the upper part.
 */
const STARS = repeat(
  24,
  (index) =>
    `<circle cx="${(index * index * 37 + index * 61) % 480}" cy="${36 + ((index * index * 17) % 110)}" r="${1.2 + (index % 3) * 0.6}"/>`,
);
/**
 * The light cone and the coloured lamps have fixed places that fit the drone at 240, 122 and scale
 * 2.6.
 */
const NIGHT_FLIGHT = `${DRONE_SCENES.night}<g fill="#F6E7C6">${STARS}</g>
<path fill="#FFE9B8" fill-opacity=".5" d="M232 158L80 360h320L248 158z"/>${drawDrone('orange', 240, 122, 2.6)}
<g fill="#E5484D"><circle cx="145" cy="96" r="6"/><circle cx="205" cy="138" r="6"/></g><g fill="#5BC48B"><circle cx="302" cy="88" r="6"/><circle cx="341" cy="132" r="6"/></g>`;

/**
 * Each step adds a mirrored pair. The ends go from 6 above their start to 18 below it, which
 * spreads the legs like a fan.
 */
const CRAYFISH_LEGS = repeat(
  4,
  (leg) => `M-20 ${leg * 9 - 14}q-22-2-32 ${leg * 8 - 6}M20 ${leg * 9 - 14}q22-2 32 ${leg * 8 - 6}`,
);
/**
 * Rings are 12 apart but 20 high, so each overlaps the one before while the width shrinks from 40
 * to 24.
 */
const CRAYFISH_TAIL = repeat(
  5,
  (ring) =>
    `<ellipse cy="${32 + ring * 12}" rx="${20 - ring * 2}" ry="10" fill="${ring % 2 ? '#C8452E' : '#B33A27'}"/>`,
);

/**
 * Drawn head up around 0, with the body over the roots of legs, claws and tail. The leg text is
 * open path data, so what follows it must begin with a move.
 */
const CRAYFISH = `<path fill="none" stroke="#A6331F" stroke-width="4" stroke-linecap="round" d="${CRAYFISH_LEGS}M-8-36q-10-34-40-50M8-36q10-34 40-50"/>
<path fill="none" stroke="#B33A27" stroke-width="11" stroke-linecap="round" d="M-16-22q-30-8-30-34M16-22q30-8 30-34"/>
<path fill="#C8452E" d="M-46-48c-22-10-24-40-8-54l4 26 10-24c14 16 12 42-6 52zM46-48c22-10 24-40 8-54l-4 26-10-24c-14 16-12 42 6 52z"/>
<path fill="#B33A27" d="M0 82l-26 24q-2-22 12-30zM0 82l26 24q2-22-12-30zM-9 84H9l4 30q-13 8-26 0z"/>${CRAYFISH_TAIL}
<path fill="#C8452E" d="M-22 8c0-30 10-50 22-50s22 20 22 50c0 14-10 20-22 20S-22 22-22 8z"/><path fill="#DE6A4C" d="M-12 2c0-20 4-32 10-38-2 16-2 36-2 52q-8-2-8-14z"/>
<circle cx="-9" cy="-33" r="4" fill="#1C1D20"/><circle cx="9" cy="-33" r="4" fill="#1C1D20"/>`;

/**
 * Bank and water are painted over the lower part of the rice scene. The turn by -62 points the
 * crayfish's head to the upper left.
 */
const SHRIMP_FIELD = `${DRONE_SCENES.rice}<path fill="#7C9A68" d="M0 262q240-26 480 0v98H0z"/><path fill="#7FAEBD" d="M0 276q240-26 480 0v84H0z"/>
<path fill="none" stroke="#BBD6DE" stroke-width="4" stroke-linecap="round" d="M24 306h60M64 330h46M150 296h40M420 324h40M170 344h60"/>
<g transform="translate(20 24) scale(.66)">${drawDroneAtWork('seeding', 'white')}</g><g transform="translate(318 290) rotate(-62) scale(.92)">${CRAYFISH}</g>`;

export const OUTDOOR_COVERS = {
  'training-field': TRAINING_FIELD,
  race: RACE,
  'night-flight': NIGHT_FLIGHT,
  'shrimp-field': SHRIMP_FIELD,
};
