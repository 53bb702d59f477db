/*
 * Draws the front of a shop as a square SVG picture. The shop's name is hashed, and bytes of the
 * hash choose the colours, the roof, the side of the door and the drone's tank; the kind of shop
 * chooses what is seen below the roof. The choices that the parts share travel in a Look.
 */
import { createHash } from 'node:crypto';
import type { StoreKind } from '../world/stores';
import { drawCargo } from './cargo';
import { drawDrone, type TankColor } from './drone-at-work';
import { FONT, print } from './goods/type-setting';
import { repeat } from './scenes/ground';

const BACKDROPS = ['#D3DFE5', '#EBD8C8', '#D5E0D1', '#E6DFC9'];

const WALLS = [
  ['#F8F3EA', '#DDD2C2'],
  ['#EBD8BE', '#CDB796'],
  ['#E4E6E4', '#C3C8C8'],
  ['#EACFBA', '#CEAA90'],
] as const;

const PAINTS = [
  ['#C9652A', '#AA501E'],
  ['#3E7C5F', '#2E6049'],
  ['#3F6284', '#34506B'],
  ['#B8862F', '#946A22'],
  ['#9A463E', '#7B352E'],
] as const;

const TANKS: TankColor[] = ['orange', 'white', 'yellow'];

/**
 * What roof and front have in common. The side of the door matters to the agri front alone, the
 * tank to the other three.
 */
interface Look {
  paint: string;
  shade: string;
  isDoorLeft: boolean;
  tank: TankColor;
}

/**
 * Each shape ends at 36, while the wall starts at 34, so no backdrop shows between them.
 */
const ROOFS = [
  ({ paint, shade }: Look) =>
    `<path fill="${paint}" d="M4 36L48 6l44 30z"/><path fill="${shade}" d="M48 6l44 30H70z"/>`,
  ({ paint, shade }: Look) =>
    `<path fill="${paint}" d="M8 14h80v22H8z"/><path fill="${shade}" d="M5 10h86v6H5zM70 16h18v20H70z"/>`,
  ({ paint, shade }: Look) =>
    `<path fill="${paint}" d="M8 36C8 18 26 8 48 8s40 10 40 28z"/><path fill="${shade}" d="M56 8.3C74 10 88 20 88 36H72C72 22 66 13 56 8.3z"/>`,
];

const drawStripe = (color: string, index: number) =>
  `<path fill="${color}" d="M${6 + index * 12} 36h12v13a6 6 0 0 1-12 0z"/>`;
/**
 * Seven stripes of 12 span 6 to 90. Even ones are painted, so both ends have colour, and the bar
 * comes last to cover their upper edges.
 */
const drawAwning = ({ paint, shade }: Look) =>
  `${repeat(7, (index) => drawStripe(index % 2 ? '#FFF' : paint, index))}<path fill="${shade}" d="M4 34h88v4H4z"/>`;

/** What is seen below the roof, by the kind of shop. */
const FRONTS: Record<StoreKind, (look: Look) => string> = {
  agri: (look) => {
    // Door and pane are 20 and 34 wide with 8 between them on either side: 18 to 38 and 46 to 80,
    // or 16 to 50 and 58 to 78.
    const [door, pane] = look.isDoorLeft ? [18, 46] : [58, 16];
    return `<path fill="#5A4A3C" d="M${door} 54h20v32H${door}z"/><path fill="#BFD6DC" d="M${pane} 54h34v20H${pane}z"/>
<g transform="translate(${pane + 17} 90) scale(.42)">${drawCargo('sacks', 0, 0)}</g>${drawAwning(look)}`;
  },
  repair: (look) =>
    `<path fill="#F3DFBF" d="M16 44h64v42H16z"/><path fill="#DCC19A" d="M16 44h10v36h44V44h10v42H16z"/>
<path fill="#8C949F" d="M14 40h68v10H14z"/><path fill="#B4BAC4" d="M14 40h68v4H14z"/>${drawDrone(look.tank, 48, 65, 0.52)}<path fill="${look.paint}" d="M22 79h52v7H22z"/>`,
  flight_school: (look) =>
    `<path fill="#7FA3B5" d="M16 42h18v16H16zM39 42h18v16H39zM62 42h18v16H62z"/>
<ellipse cx="48" cy="86" rx="38" ry="8" fill="#FFF"/><ellipse cx="48" cy="86" rx="32" ry="6" fill="#C9652A"/>${drawDrone(look.tank, 48, 64, 0.66)}`,
  // The pale slanting streaks come after the drone, so it seems to stand behind glass.
  dealer: (look) =>
    `<path fill="#2B303A" d="M13 41h70v45H13z"/><path fill="#D6E4E6" d="M16 44h64v42H16z"/><path fill="#EFE7DD" d="M16 72h64v14H16z"/>
<path fill="${look.shade}" d="M18 76h60v4q-30 8-60 0z"/><ellipse cx="48" cy="76" rx="30" ry="4.5" fill="${look.paint}"/><ellipse cx="48" cy="75.5" rx="25" ry="3" fill="#FFF" fill-opacity=".35"/>
${drawDrone(look.tank, 48, 63, 0.52)}<path fill="#FFF" fill-opacity=".45" d="M24 44h9L16 74V58zM38 44h4L16 86v-5z"/>`,
};

/** The front of a shop; the same name always gives the same one. */
export function drawStoreFront(kind: StoreKind, name: string): string {
  // An MD5 digest has 16 bytes, so a die must be 0 to 15. The kind isn't hashed: shops of one name
  // but of different kinds share their colours and roof.
  const dice = createHash('md5').update(name).digest();
  // The remainder keeps the place within the list: a byte of 203 takes paint 203 % 5 = 3. Adding
  // or moving items therefore changes the look of existing shops.
  const pick = <Item>(items: readonly Item[], die: number): Item => items[dice[die] % items.length];

  const [wall, corner] = pick(WALLS, 0);
  const [paint, shade] = pick(PAINTS, 13);
  // Every choice has a byte of its own, so that the wall, say, doesn't settle the paint.
  const look = { paint, shade, isDoorLeft: dice[2] % 2 === 1, tank: pick(TANKS, 3) };

  return `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" viewBox="0 0 96 96" ${FONT}>
<path fill="${pick(BACKDROPS, 9)}" d="M0 0h96v96H0z"/><path fill="#CFC6B8" d="M0 84h96v12H0z"/>
<path fill="${wall}" d="M10 34h76v52H10z"/><path fill="${corner}" d="M82 34h4v52h-4z"/>
${pick(ROOFS, 7)(look)}${FRONTS[kind](look)}
<g transform="translate(48 22)"><circle r="18" fill="#FFF"/>${print(name[0], 9, 25, 25, shade)}</g>
</svg>`;
}
