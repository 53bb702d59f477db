import type { ApiRouter } from '../api-router';
import type { World } from '../world';

export function registerAddress(_router: ApiRouter, _world: World) {}
