/*
 * Gives request handlers a common shape and sends a complete text answer with its status and a
 * UTF-8 content type.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';

export type Answer = (request: IncomingMessage, response: ServerResponse) => unknown;

const TYPES = {
  html: 'text/html; charset=utf-8',
  json: 'application/json; charset=utf-8',
  text: 'text/plain; charset=utf-8',
} as const;

export function send(
  response: ServerResponse,
  status: number,
  type: keyof typeof TYPES,
  content: string,
) {
  response.writeHead(status, { 'Content-Type': TYPES[type] }).end(content);
}
