import { settings } from '@/core/settings';
import { shareText } from '@/core/share-text';
import { AnalyticsEvent, trackEventData } from './analytics';

const SHARE_H5_BASE_URL = settings.shareH5Url;

export function buildPilotShareUrl(pilotId: string): string {
  return `${SHARE_H5_BASE_URL}/pilot/${pilotId}`;
}

/** Fails only when the person couldn't share, not when they chose not to. */
export function sharePilot(pilotId: string, pilotName: string): Promise<void> {
  const text = `复制该条文字打开禾翼云途app，发现了一位专业飞手【${pilotName}】，`;
  return shareToSystem(pilotName, text, 'pilot', buildPilotShareUrl(pilotId));
}

/** The app recognises the link when somebody who copied the whole message opens it. */
async function shareToSystem(title: string, text: string, scene: string, link: string) {
  if (!(await shareText({ title, message: `${text} ${link}` }))) return;
  trackEventData(AnalyticsEvent.ShareContent, { scene, share_platform: 'system_share' });
}
