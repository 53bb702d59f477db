/*
 * Builds the web links for stores, products, pilots and invitations, and offers each through the
 * system's share sheet. The four share functions differ only in title, wording, scene and link;
 * shareToSystem puts the message together and records the event.
 */
import { settings } from '@/core/settings';
import { shareText } from '@/core/share-text';
import { AnalyticsEvent, trackEventData } from './analytics';

const SHARE_H5_BASE_URL = settings.shareH5Url;

export function buildStoreShareUrl(storeId: string): string {
  // The slash is added here, so a base that ended in one would give two.
  return `${SHARE_H5_BASE_URL}/store/${storeId}`;
}

export function buildProductShareUrl(productId: string): string {
  return `${SHARE_H5_BASE_URL}/product/${productId}`;
}

export function buildPilotShareUrl(pilotId: string): string {
  return `${SHARE_H5_BASE_URL}/pilot/${pilotId}`;
}

export function buildInviteShareUrl(inviteCode: string): string {
  return `${SHARE_H5_BASE_URL}/invite?code=${inviteCode}`;
}

// Each fails only when the person couldn't share, not when they chose not to.

export function shareStore(storeId: string, storeName: string): Promise<void> {
  const text = `发现了一个宝藏店铺【${storeName}】，`;
  // For a store '7' named 'A', the message ends in 【A】， followed by a space and the base with
  // /store/7.
  return shareToSystem(storeName, text, 'store', buildStoreShareUrl(storeId));
}

export function shareProduct(productId: string, productName: string): Promise<void> {
  const text = `挖到好物【${productName}】，`;
  return shareToSystem(productName, text, 'product', buildProductShareUrl(productId));
}

export function sharePilot(pilotId: string, pilotName: string): Promise<void> {
  const text = `发现了一位专业飞手【${pilotName}】，`;
  return shareToSystem(pilotName, text, 'pilot', buildPilotShareUrl(pilotId));
}

export function shareInvite(inviteCode: string): Promise<void> {
  const text = '赚现金红包 100%中奖，';
  // An invitation names nobody, so its text and title are fixed and only the code in the link
  // varies.
  return shareToSystem('邀请好友赚现金', text, 'invite', buildInviteShareUrl(inviteCode));
}

/** The app recognises the link when somebody who copied the whole message opens it. */
async function shareToSystem(title: string, text: string, scene: string, link: string) {
  const message = `复制该条文字打开禾翼云途app，${text} ${link}`;
  // Without a completed share nothing is recorded, so the event doesn't count sheets that were
  // merely opened.
  if (!(await shareText({ title, message }))) return;
  trackEventData(AnalyticsEvent.ShareContent, { scene, share_platform: 'system_share' });
}
