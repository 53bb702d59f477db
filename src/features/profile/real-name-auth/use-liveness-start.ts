import { useNavigation } from 'expo-router';
import { getErrorText } from '@/core/http';
import { getAccount } from '@/core/storage';
import { useSingleRun } from '@/hooks/use-single-run';
import { showAlert } from '@/platform/alert';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { livenessAuthCall } from '@/services/api/liveness';
import { explainBeforePermission } from '@/services/explain-before-permission';
import { findMistake, type Identity } from './find-mistake';
import { RETURN_ADDRESS } from './return-address';

/** Asks for a liveness check of who is entered, and gives the address of its page to `open`. */
export function useLivenessStart(open: (uri: string) => void) {
  const navigation = useNavigation();
  const { busy, run } = useSingleRun();

  async function start(entered: Identity) {
    const account = getAccount();
    const identity = {
      cardName: entered.cardName.trim(),
      cardNo: entered.cardNo.trim().toUpperCase(),
    };
    const mistake = findMistake(identity);
    if (mistake) return showAlert('提示', mistake);
    // The page itself makes the system ask, without a word of why.
    if (!(await explainBeforePermission('camera'))) return;
    trackEventData(AnalyticsEvent.MyRealnameVerifySubmit, { id_type: 'id_card' });
    try {
      open(await livenessAuthCall({ callbackUrl: RETURN_ADDRESS, ...identity }, account));
    } catch (error) {
      if (!navigation.isFocused()) return;
      showAlert('错误', getErrorText(error, '打开人脸识别页面失败，请重试'));
    }
  }

  return { starting: busy, start: (entered: Identity) => run(() => start(entered)) };
}
