import type { ApiRouter } from '../api-router';
import type { World } from '../world';

export function registerLiveness(_router: ApiRouter, _world: World, _siteUrl: string) {}
