import type { ApiRouter } from '../api-router';

export function registerAppVersion(_router: ApiRouter) {}
