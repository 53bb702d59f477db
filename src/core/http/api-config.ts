/*
 * Derives each role's base addresses from the settings, where both roles get the same one for
 * calls and for web pages, and sets the default request timeout of 15 seconds.
 */
import { settings } from '@/core/settings';
import type { AppRole } from '@/core/storage';

type RoleAddresses = Record<AppRole, { baseURL: string }>;

export const API_CONFIG: RoleAddresses = {
  user: { baseURL: settings.apiUrl },
  pilot: { baseURL: settings.apiUrl },
};

/** The role's web pages, for the web view. */
export const H5_CONFIG: RoleAddresses = {
  user: { baseURL: settings.h5Url },
  pilot: { baseURL: settings.h5Url },
};

export const IMAGE_BASE_URL = settings.imageUrl;

export const REQUEST_TIMEOUT_MS = 15_000;
