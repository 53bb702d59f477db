/*
 * Reads a folder of attachments into memory once, when the module is loaded, and keeps them by
 * key, such as `chats/a.pdf` for `a.pdf`.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { extname } from 'node:path';
import type { StoredObject } from '../stored-objects';

const FOLDER = 'sandbox/world/chats/files';

/**
 * An ending that isn't listed leaves the type undefined.
 */
const TYPES: Record<string, string> = {
  '.docx': 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  '.jpg': 'image/jpeg',
  '.mp4': 'video/mp4',
  '.pdf': 'application/pdf',
};

/** Videos and documents that people have sent each other, by their keys. */
export const CHAT_FILES: ReadonlyMap<string, StoredObject> = new Map(
  readdirSync(FOLDER).map((file) => [
    `chats/${file}`,
    { type: TYPES[extname(file)], bytes: readFileSync(`${FOLDER}/${file}`) },
  ]),
);
