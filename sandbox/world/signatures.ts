import { readdirSync, readFileSync } from 'node:fs';
import type { Account } from './people';
import type { StoredObject } from './stored-objects';

const FOLDER = 'sandbox/world/signatures';

/** How people sign who were here before, by the keys of the pictures. */
export const seedSignatures = () =>
  readdirSync(FOLDER).map((file): [string, StoredObject] => [
    `signatures/${file}`,
    { type: 'image/png', bytes: readFileSync(`${FOLDER}/${file}`) },
  ]);

export const signatureOf = ({ phone }: Account) => `signatures/${phone}.png`;
