/*
 * Answers requests through a router made for the given world, and adds no routes to it here.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { ApiRouter } from './api-router';
import type { World } from './world';

export function openPay(world: World) {
  const router = new ApiRouter(world);
  return (request: IncomingMessage, response: ServerResponse) => router.answer(request, response);
}
