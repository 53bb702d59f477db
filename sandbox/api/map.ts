import type { ApiRouter } from '../api-router';

export function registerMap(_router: ApiRouter) {}
