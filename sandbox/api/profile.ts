import type { ApiRouter } from '../api-router';
import type { World } from '../world';

export function registerProfile(_router: ApiRouter, _world: World) {}
