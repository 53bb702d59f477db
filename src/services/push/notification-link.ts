import { APP_SCHEME } from '@/core/settings';
import { openUrl } from '@/platform/opener';
import type { NotificationData } from '@/platform/push-sdk';

const LINK_KEYS = ['path', 'url', 'route', 'deeplink', 'deepLink'];

/** Opens what a notification leads to; the app's own links come back to it through the system. */
export async function openPushDeepLink(custom: NotificationData | undefined) {
  const link = custom && resolveDeepLinkFromCustom(custom);
  if (!link) return;
  try {
    await openUrl(link);
  } catch {
    // Only the scheme is logged: the rest, and the error's text, may hold a phone number or a token.
    console.warn('[UmengPush] open deep link failed:', link.split(':')[0]);
  }
}

function resolveDeepLinkFromCustom(custom: NotificationData): string | undefined {
  const value = LINK_KEYS.map((key) => custom[key]).find(Boolean);
  if (typeof value !== 'string') return undefined;
  const link = value.trim();
  if (link === '' || /^[a-z][a-z\d+.-]*:/i.test(link)) return link;
  return `${APP_SCHEME}://${link.replace(/^\//, '')}`;
}
