import type { ApiRouter } from '../api-router';

export function registerPublish(_router: ApiRouter) {}
