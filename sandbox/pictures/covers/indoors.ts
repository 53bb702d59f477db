/*
 * Draws the covers that are set in rooms, as SVG fragments without an outer element, on a ground
 * of 480 by 360. Each is a constant that is put together while the module loads from small helpers
 * for desks, speakers and nameplates. Within a cover the order of the text is the order of depth,
 * from the wall to what stands in front.
 */
import { drawPerson } from '../avatars';
import { drawDrone } from '../drone-at-work';
import { drawOnlooker } from '../onlookers';
import { drawTitle } from './title';

/** A computer with a question on it, and who answers it. */
const drawDesk = (person: number, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path fill="#C4A07A" d="M-96-62H96v14H-96z"/><path fill="#9C7B58" d="M-88-48H88V0H-88z"/>
<path fill="#232832" d="M-64-156H64v88H-64zM-10-68h20v8h-20z"/><path fill="#F6F7F9" d="M-57-149H57v74H-57z"/><path fill="#C9652A" d="M-48-140h64v10h-64z"/>
<path fill="#B4BAC4" d="M-32-120h76v7h-76zM-32-104h54v7h-54zM-32-88h66v7h-66z"/><path fill="#2E8B61" d="M-48-122h11v11h-11z"/><path fill="#D7D9DE" d="M-48-106h11v11h-11zM-48-90h11v11h-11z"/></g>
${drawOnlooker(person, x + 34 * size, y + 22 * size, size)}`;

/**
 * The small desk comes before the two large ones, which stand nearer. The title is centred on 241
 * though its board has its middle at 240: letter spacing of 2 also follows the last sign and would
 * shift the words left by 1.
 */
const EXAM_ROOM = `<path fill="#EDE6DB" d="M0 0h480v360H0z"/><path fill="#D5C9B8" d="M0 212h480v148H0z"/>
<path fill="#FFF" d="M18 50h92v84H18z"/><path fill="#C5D8E2" d="M24 56h36v72H24zM68 56h36v72H68z"/><path fill="#E4EEF3" d="M24 56h30l-30 60zM68 56h30l-30 60z"/>
<path fill="#34506B" d="M140 48h200v50H140z"/>${drawTitle('理论考场', 241, 84, 31, '#FFF')}
<circle cx="414" cy="82" r="33" fill="#232832"/><circle cx="414" cy="82" r="26" fill="#FFF"/><path stroke="#C9652A" stroke-width="5" stroke-linecap="round" fill="none" d="M414 64v18l13 8"/>
${drawDesk(3, 240, 236, 0.66)}${drawDesk(0, 96, 346, 1.06)}${drawDesk(1, 376, 346, 1.06)}`;

/**
 * The name only chooses a face. A person is 96 wide, so at 1.25 it takes 120, and -60 brings its
 * middle to x. The microphone's foot lands at 104 + 122 = 226, the edge of the table.
 */
const drawSpeaker = (name: string, x: number) =>
  `<g transform="translate(${x} 104)"><g transform="translate(-60 0) scale(1.25)">${drawPerson(name)}</g>
<path stroke="#1C1D20" stroke-width="4" stroke-linecap="round" fill="none" d="M54 122q2-24-12-34"/></g>`;
const drawNameplate = (x: number) =>
  `<path fill="#FFF" d="M${x - 30} 206h60l6 24h-72z"/><path fill="#C9652A" d="M${x - 20} 214h40v7h-40z"/>`;

/**
 * The table is painted after the speakers and before the nameplates. Speaker and nameplate share
 * the same x, so they have to move together.
 */
const MEETING = `<path fill="#D9E0E2" d="M0 0h480v360H0z"/><path fill="#34506B" d="M36 44h408v150H36z"/><path fill="#C9652A" d="M36 94h408v5H36z"/>
${drawTitle('低空经济座谈会', 241, 81, 31, '#FFF')}${drawSpeaker('12', 112)}${drawSpeaker('5', 240)}${drawSpeaker('40', 368)}
<path fill="#B98B60" d="M0 226h480v18H0z"/><path fill="#8A5E3C" d="M0 244h480v116H0z"/><path fill="#9A6B45" d="M20 260h136v100H20zM172 260h136v100H172zM324 260h136v100H324z"/>
${drawNameplate(112)}${drawNameplate(240)}${drawNameplate(368)}`;

/**
 * The onlookers come last and stand so low that the picture's lower edge cuts them off.
 */
const EXHIBITION = `<path fill="#EADFD2" d="M0 0h480v360H0z"/><path fill="#CDBDAA" d="M0 226h480v134H0z"/>
<path fill="#C9652A" d="M22 0h84v176l-42-18-42 18z"/><path fill="#AA501E" d="M84 0h22v176l-22-9z"/><path fill="#3E7C74" d="M374 0h84v176l-42-18-42 18z"/><path fill="#2C5A54" d="M436 0h22v176l-22-9z"/>
<path fill="#FFF" fill-opacity=".5" d="M196 0h88l88 262H108z"/>
<path fill="#B9AFA2" d="M104 254h272v22q-136 44-272 0z"/><ellipse cx="240" cy="254" rx="136" ry="26" fill="#FBF8F2"/><ellipse cx="240" cy="254" rx="88" ry="12" fill="#111318" fill-opacity=".2"/>
${drawDrone('orange', 240, 164, 2.8)}${drawOnlooker(1, 62, 362, 1.25)}${drawOnlooker(3, 166, 366, 1.1)}${drawOnlooker(0, 410, 362, 1.3)}`;

export const INDOOR_COVERS = {
  'exam-room': EXAM_ROOM,
  exhibition: EXHIBITION,
  meeting: MEETING,
};
