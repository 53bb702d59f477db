import { useNavigation } from 'expo-router';
import { useRef, useState } from 'react';
import { replacePage } from '@/core/navigation/open-page';
import { showAlert } from '@/platform/alert';
import { readPictureCode } from '@/platform/scanner';
import { AnalyticsEvent, trackEvent, trackEventData } from '@/services/analytics';
import { fetchPilotPublicHomepage } from '@/services/api/pilot-homepage';
import { pickSingleImage } from '@/services/uploads';
import { userModel } from '@/session';
import { resolveImageUrl } from '@/ui/image-url';
import { parseOrderCode } from './order-code';

const PROBLEMS = {
  invalidCode: { title: '无效的下单码', message: '' },
  ownCode: { title: '提示', message: '不能扫描自己的下单码' },
  noCode: { title: '识别失败', message: '未识别到二维码' },
  unreadablePicture: { title: '识别失败', message: '无法识别图片中的二维码' },
} as const;

/** How the work on a code or a picture ends; "nothing" when it was called off or comes too late. */
type Outcome = keyof typeof PROBLEMS | 'opened' | 'nothing';

/** Leads from a pilot's code, before the camera or in a picture, to an order form with this pilot. */
export function useOrderScan() {
  const navigation = useNavigation();
  const [busy, setBusy] = useState(false);
  /** Set at once: the camera reports what it sees again and again. */
  const isTaken = useRef(false);

  /** Does one work at a time, and the next one only after the alert about this one was closed. */
  async function take(work: () => Promise<Outcome>) {
    if (isTaken.current) return;
    isTaken.current = true;
    const release = () => {
      isTaken.current = false;
    };

    const outcome = await work().catch((): Outcome => 'invalidCode');
    setBusy(false);
    // Stays taken: the camera goes on until the order form has the scanner's place.
    if (outcome === 'opened') return;
    if (outcome === 'nothing' || !navigation.isFocused()) {
      release();
      return;
    }
    const { title, message } = PROBLEMS[outcome];
    showAlert(title, message, [{ text: '确定', onPress: release }]);
  }

  async function openOrder(text: string): Promise<Outcome> {
    const code = parseOrderCode(text.trim());
    if (!code) trackEventData(AnalyticsEvent.Scan, { result: 'invalid' });
    if (!code?.flyerId) return 'invalidCode';
    if (code.flyerId === userModel.userId) return 'ownCode';

    let name = code.flyerName;
    let avatar = resolveImageUrl(code.flyerAvatar);
    if (!name || !avatar) {
      setBusy(true);
      // The form does without what can't be found.
      const homepage = await fetchPilotPublicHomepage({ userId: code.flyerId }).catch(() => null);
      name ||= homepage?.nickname;
      avatar ||= resolveImageUrl(homepage?.avatarUrl);
    }
    if (!navigation.isFocused()) return 'nothing';

    replacePage({
      pathname: '/user/create-order',
      params: {
        preselectedFlyerId: code.flyerId,
        preselectedFlyerName: name ?? '',
        preselectedFlyerAvatar: avatar,
        orderChannel: 'code',
      },
    });
    trackEventData(AnalyticsEvent.Scan, { result: 'order_code' });
    trackEvent(AnalyticsEvent.OrderCodeScan);
    return 'opened';
  }

  async function readPicture(): Promise<Outcome> {
    let text: string;
    try {
      const picture = await pickSingleImage();
      if (!picture) return 'nothing';
      setBusy(true);
      text = await readPictureCode(picture.uri);
    } catch {
      return 'unreadablePicture';
    }
    return text ? openOrder(text) : 'noCode';
  }

  return {
    busy,
    takeCode: (text: string) => take(() => openOrder(text)),
    takePicture: () => take(readPicture),
  };
}
