import type { ApiRouter } from '../api-router';

export function registerAnnouncement(_router: ApiRouter) {}
