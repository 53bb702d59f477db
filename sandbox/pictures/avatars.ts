/*
 * Draws portraits whose looks follow from a name alone, without stored state. The name is hashed,
 * and single bytes of the hash choose backdrop, skin, hair, clothes and head. Backdrop and person
 * can be had apart, so that other pictures can put several people or extra things before one
 * backdrop.
 */
import { createHash } from 'node:crypto';

/**
 * Adding, removing or moving an entry in this or the following tables gives existing names another
 * look, because the choice is a remainder by table length.
 */
const BACKDROPS = [
  ['#E7DCCD', '#D3C2AC'],
  ['#D6DED3', '#BCC9B8'],
  ['#D3DCE5', '#B6C4D1'],
  ['#E5D5CC', '#D0B7A9'],
  ['#DEDCD2', '#C6C3B4'],
] as const;

const SKINS = [
  ['#F0C8A6', '#E0B08A'],
  ['#E6B78F', '#D29E75'],
  ['#D7A27A', '#BF8A63'],
] as const;

const HAIR = ['#1B1D22', '#2B2521', '#3A2C24', '#5F5A56'] as const;

const CLOTHES = [
  ['#C9652A', '#AA501E'],
  ['#2F5D50', '#24483E'],
  ['#34506B', '#283F55'],
  ['#191C22', '#0F1115'],
  ['#7A6A3A', '#60532C'],
  ['#8A3F38', '#6E312B'],
] as const;

/** What a head wears: hair behind it, hair or a cap on it. */
const HEADS = [
  {
    back: '',
    front: 'M29 43c-2-19 8-27 20-27 13 0 21 9 18 27-2-8-5-12-9-14-8 3-18 3-24 1-2 3-4 7-5 13z',
  },
  {
    back: '',
    front: 'M30 41c-3-17 6-25 18-25 14 0 21 9 18 25-1-5-3-9-6-11-9 0-17-2-22-6-2 5-6 9-8 17z',
  },
  {
    back: 'M27 66c-4-34 2-51 21-51s25 17 21 51c-6 4-36 4-42 0z',
    front: 'M30 44c0-14 8-20 19-21 8 2 15 8 17 21 4-17-4-27-18-27S26 27 30 44z',
  },
  {
    back: 'M64 30c12 2 13 18 7 30-5-4-7-16-7-30z',
    front: 'M30 42c-3-17 6-26 18-26s21 9 18 26c-2-8-6-14-12-17-5 6-18 8-24 17z',
  },
] as const;

const CAP =
  'M30 36c-1-14 7-21 18-21s19 7 18 21c-11-3-25-3-36 0zM29 36c9-5 29-6 46 1 1 2-1 3-3 3-14-4-29-4-43-1z';

/** A drawn portrait; the same name always gives the same person. */
export function drawAvatar(name: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96">
${drawBackdrop(name)}
${drawPerson(name)}
</svg>`;
}

export function drawBackdrop(name: string): string {
  // Byte 0 belongs to the backdrop and bytes 1 to 5 to the person, so the two vary independently.
  // A byte of 203 gives 203 % 5 = 3, the fourth pair.
  const [sky, hill] = BACKDROPS[roll(name)[0] % BACKDROPS.length];
  return `<path fill="${sky}" d="M0 0h96v96H0z"/>
<path fill="${hill}" d="M0 66c24-14 58-16 96-4v34H0z"/>`;
}

/** The person of a portrait, without what lies behind. */
export function drawPerson(name: string): string {
  const dice = roll(name);
  const pick = <Item>(items: readonly Item[], die: number): Item => items[dice[die] % items.length];

  const [skin, shade] = pick(SKINS, 1);
  const hair = pick(HAIR, 2);
  const [cloth, fold] = pick(CLOTHES, 3);
  const head = pick(HEADS, 4);
  // The cap fits only heads without hair behind them, and of those about one in three wears it.
  const capped = head.back === '' && dice[5] % 3 === 0;

  // Later shapes cover earlier ones: hair behind, clothes, neck, face, front hair, cap. An empty
  // back path draws nothing.
  return `<path fill="${hair}" d="${head.back}"/>
<path fill="${cloth}" d="M10 96c1-17 12-25 27-28h22c15 3 26 11 27 28z"/>
<path fill="${fold}" d="M59 68c15 3 26 11 27 28H62c2-10 1-20-3-28z"/>
<path fill="${shade}" d="M39 55h18v14c-4 7-14 7-18 0z"/>
<path fill="${skin}" d="M31 38c0-13 7-19 17-19s17 6 17 19c0 14-8 24-17 24s-17-10-17-24z"/>
<path fill="${shade}" d="M56 21c6 3 9 9 9 17 0 14-8 24-17 24 8-5 13-24 8-41z" opacity=".55"/>
<path fill="${hair}" d="${head.front}"/>
${capped ? `<path fill="${fold}" d="${CAP}"/>` : ''}`;
}

/**
 * An MD5 digest has 16 bytes, of which the drawings use the first six.
 */
const roll = (name: string) => createHash('md5').update(name).digest();
