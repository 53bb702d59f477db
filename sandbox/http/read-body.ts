import type { IncomingMessage } from 'node:http';

export async function readBody(request: IncomingMessage) {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  return Buffer.concat(chunks);
}

/** Nothing comes of a sender who left before the end, and nobody waits for an answer then. */
export const readWholeBody = (request: IncomingMessage) => readBody(request).catch(() => undefined);
