/*
 * Draws the pictures of chats that have no single person behind them: official senders and groups.
 * Both end in the same frame, which chooses the backdrop by the sender's name or the group's id.
 * An unknown name or id gives undefined.
 */
import { FIRST_GROUPS } from '../world/chats/groups';
import type { World } from '../world/world';
import { drawBackdrop, drawPerson } from './avatars';

/**
 * The headset is drawn over the face and relies on every person's head having the same place and
 * size.
 */
const SERVICE = `${drawPerson('hotline')}
<path fill="none" stroke="#232832" stroke-width="4" d="M29 40c-1-17 7-27 19-27s20 10 19 27"/>
<path fill="none" stroke="#232832" stroke-width="2.5" stroke-linecap="round" d="M29 46c1 8 6 12 14 12"/>
<rect x="25" y="34" width="8" height="14" rx="4" fill="#C9652A"/><rect x="63" y="34" width="8" height="14" rx="4" fill="#AA501E"/>
<circle cx="44" cy="58" r="3" fill="#232832"/>`;

const ACTIVITY = `<g transform="rotate(-14 48 48)"><path fill="#AA501E" d="M34 54h11l4 20a5 5 0 0 1-10 1z"/>
<path fill="#EDEBE6" d="M36 37h-8a10 10 0 0 0 0 20h8z"/><path fill="#C9652A" d="M34 37c13 0 24-6 32-15v50c-8-9-19-15-32-15z"/>
<path fill="#AA501E" d="M34 48h32v24c-8-9-19-15-32-15z" opacity=".6"/><rect x="64" y="19" width="6" height="56" rx="3" fill="#EDEBE6"/>
<path fill="none" stroke="#FFF" stroke-width="4" stroke-linecap="round" d="M77 36l7-5M78 47h9M77 58l7 5"/></g>`;

/**
 * A map, unlike a plain object, finds nothing under inherited names.
 */
const OFFICIALS = new Map([
  ['service', SERVICE],
  ['activity', ACTIVITY],
]);

/** Of a sender that belongs to the marketplace. */
export function drawOfficial(name: string) {
  const drawing = OFFICIALS.get(name);
  return drawing && frame(name, drawing);
}

/** The first owner of a chat group between two of its members, each with the own face. */
export function drawGroup(id: string, { accounts }: World) {
  const group = FIRST_GROUPS.find((one) => one.id === id);
  if (!group) return undefined;
  // The first member counts as the owner, and the group needs three members, because a face can't
  // be hashed from a missing name. A nickname without an account becomes the text "undefined",
  // which still gives a face.
  const [owner, left, right] = group.members.map(([name]) =>
    String(accounts.find(({ nickname }) => nickname === name)?.id),
  );
  // The owner is painted last and so stands in front of the other two, whose outer shoulders the
  // view box cuts off.
  return frame(
    id,
    `<g transform="translate(-17 17) scale(.83)">${drawPerson(left)}</g>
<g transform="translate(34 17) scale(.83)">${drawPerson(right)}</g>
<g transform="translate(12 30) scale(.75)">${drawPerson(owner)}</g>`,
  );
}

const frame = (name: string, drawing: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96">\n${drawBackdrop(name)}\n${drawing}\n</svg>`;
