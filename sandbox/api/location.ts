import type { ApiRouter } from '../api-router';
import type { World } from '../world';

export function registerLocation(_router: ApiRouter, _world: World) {}
