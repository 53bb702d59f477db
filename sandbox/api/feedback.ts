import type { ApiRouter } from '../api-router';

export function registerFeedback(_router: ApiRouter) {}
