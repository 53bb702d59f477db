import { settings } from '@/core/settings';

const { iosStoreId, iosStoreHost, iosStoreFormerHost } = settings;

const toStoreAppLink = (id: string) => `itms-apps://${iosStoreHost}/app/id${id}`;

/** This app's page in the store, for a browser and for the store's own app. */
export const IOS_APP_STORE_URL = `https://${iosStoreHost}/app/id${iosStoreId}`;
export const IOS_APP_STORE_ITMS_URL = toStoreAppLink(iosStoreId);

/** Leads a store number or a web link of the store to the store's own app; the rest stays as it is. */
export function resolveIosAppStoreUrl(text: string): string {
  const address = text.trim();
  if (/^\d+$/.test(address)) return toStoreAppLink(address);
  const [, rest, host] = /^https?:(\/\/([^/?#]+).*)$/i.exec(address) ?? [];
  const isStore = host === iosStoreHost || host === iosStoreFormerHost;
  return isStore ? `itms-apps:${rest}` : address;
}
