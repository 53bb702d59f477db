import { randomBytes } from 'node:crypto';

/** Can't be guessed, and fits into an address. */
export const randomToken = () => randomBytes(24).toString('base64url');
