import axios, { type AxiosInstance } from 'axios';
import { type AppRole, getCurrentRole } from '@/core/storage';
import { API_CONFIG, REQUEST_TIMEOUT_MS } from './api-config';
import { parseJsonResponse } from './parse-json-response';
import { attachRequestInterceptor } from './request-hook';
import { attachResponseInterceptor } from './response-hook';

function setupHttpInterceptors(client: AxiosInstance, role: AppRole): void {
  attachRequestInterceptor(client, role);
  attachResponseInterceptor(client);
}

function createRoleClient(role: AppRole): AxiosInstance {
  const client = axios.create({
    baseURL: API_CONFIG[role].baseURL,
    headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
    timeout: REQUEST_TIMEOUT_MS,
    transformResponse: [parseJsonResponse],
    // Without it a timeout has the same code as a request that the browser gave up.
    transitional: { clarifyTimeoutError: true },
  });
  setupHttpInterceptors(client, role);
  return client;
}

export const pilotHttp = createRoleClient('pilot');
export const userHttp = createRoleClient('user');

export const getPilotHttpClient = (): AxiosInstance => pilotHttp;
export const getUserHttpClient = (): AxiosInstance => userHttp;

export function getRoleHttpClient(role: AppRole): AxiosInstance {
  return role === 'pilot' ? pilotHttp : userHttp;
}

export function getCurrentRoleHttpClient(): AxiosInstance {
  return getRoleHttpClient(getCurrentRole());
}
