import type { ApiRouter } from '../api-router';
import type { World } from '../world';

export function registerPilotHomepage(_router: ApiRouter, _world: World) {}
