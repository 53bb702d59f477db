/*
 * Prepares an axios client's requests for one role: it records the role and session epoch in the
 * metadata, sets the headers and then starts the loading entry. The recorded epoch lets the
 * response side recognise an answer that belongs to an earlier session.
 */
import type { AxiosInstance } from 'axios';
import { onRequestLoadingStart } from '@/core/loading';
import { type AppRole, getRoleStorage, getSessionEpoch } from '@/core/storage';
import { type HookedRequest, RequestMetadata } from './request-options';

export function attachRequestInterceptor(client: AxiosInstance, role: AppRole): void {
  client.interceptors.request.use((config: HookedRequest) => {
    config.metadata ??= new RequestMetadata();
    config.metadata.role = role;
    config.metadata.sessionEpoch = getSessionEpoch(role);

    config.headers.set('X-App-Role', role);
    config.headers.set('X-Request-Time', String(Date.now()));
    // Read anew for each request, so a token that was replaced meanwhile is used at once.
    const token = config.skipAuth ? null : getRoleStorage(role).getAccessToken();
    if (token) config.headers.set('Authorization', `Bearer ${token}`);

    onRequestLoadingStart(config);
    return config;
  });
}
