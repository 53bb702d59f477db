import type { ApiRouter } from '../api-router';
import type { World } from '../world';

export function registerAdBillboard(_router: ApiRouter, _world: World) {}
