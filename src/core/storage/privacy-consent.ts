/*
 * Keeps the consent as one text in the app's store, under a key outside the role prefixes, so that
 * clearing a role's session leaves it in place.
 */
import { appKV } from './app-kv';

const CONSENT_KEY = 'privacy_consent_accepted';

export function isPrivacyConsented(): boolean {
  return appKV.getString(CONSENT_KEY) === 'true';
}

export function setPrivacyConsented(): void {
  appKV.set(CONSENT_KEY, 'true');
}

export function resetPrivacyConsent(): void {
  appKV.remove(CONSENT_KEY);
}
