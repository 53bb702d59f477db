import { createHash } from 'node:crypto';

/** From 0 up to 1, and always the same for the same text: the world starts the same each time. */
export const chanceOf = (text: string) =>
  createHash('sha1').update(text).digest().readUInt32BE() / 2 ** 32;
