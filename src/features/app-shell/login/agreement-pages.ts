/*
 * Derives the addresses of both legal pages from the configured site.
 */
import { settings } from '@/core/settings';

export const LOGIN_AGREEMENT_URL = `${settings.siteUrl}/service.html`;
export const LOGIN_PRIVACY_URL = `${settings.siteUrl}/privacy.html`;
