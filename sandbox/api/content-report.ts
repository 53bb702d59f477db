import type { ApiRouter } from '../api-router';
import type { World } from '../world';

export function registerContentReport(_router: ApiRouter, _world: World) {}
