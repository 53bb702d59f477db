import { API_CONFIG, H5_CONFIG } from '@/core/http';
import type { AppRole } from '@/core/storage';

/** The parts of the role's own addresses by which pages are recognised. */
export function getOwnPlaces(role: AppRole) {
  return [H5_CONFIG, API_CONFIG]
    .map((config) => parse(config[role].baseURL))
    .filter((url) => url !== undefined)
    .map(({ protocol, host }) => ({ protocol, host }));
}

export function getDefaultAllowedHosts(role: AppRole): string[] {
  return [...new Set(getOwnPlaces(role).map(({ host }) => host))];
}

/** The role's own hosts for a page on one of them, and no limit for any other. */
export function resolveWebViewAllowedHosts(url: string, role: AppRole): string[] {
  const hosts = getDefaultAllowedHosts(role);
  return isAllowedHost(url, hosts) ? hosts : [];
}

export function isInternalWebViewUri(url: string, role: AppRole): boolean {
  return resolveWebViewAllowedHosts(url, role).length > 0;
}

/** An empty list allows every host. */
export function isAllowedHost(url: string, hosts: string[]): boolean {
  if (hosts.length === 0) return true;
  const host = parse(url)?.host;
  return host !== undefined && hosts.some((own) => liesOn(host, own));
}

/** Whether a page may have the role's token: nobody between here and an own host could read it. */
export function isTrustedPage(url: string, role: AppRole): boolean {
  const page = parse(url);
  return (
    page !== undefined &&
    getOwnPlaces(role).some(
      ({ protocol, host }) =>
        liesOn(page.host, host) && (page.protocol === 'https:' || page.protocol === protocol),
    )
  );
}

export function appendAuthHeaders(
  role: AppRole,
  accessToken: string | null,
  headers?: Record<string, string>,
): Record<string, string> {
  return {
    ...headers,
    'X-App-Role': role,
    ...(accessToken && { Authorization: `Bearer ${accessToken}` }),
  };
}

export const getOrigin = (url: string) => parse(url)?.origin;
export const getHost = (url: string) => parse(url)?.host;

const liesOn = (host: string, own: string) => host === own || host.endsWith(`.${own}`);

function parse(url: string): URL | undefined {
  try {
    return new URL(url);
  } catch {
    return undefined;
  }
}
