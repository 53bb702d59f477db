import { useNavigation } from 'expo-router';
import { useRef, useState } from 'react';
import { getErrorText, isPassingTrouble } from '@/core/http';
import { goBack } from '@/core/navigation/go-back';
import { type Account, getAccount } from '@/core/storage';
import { type AlertButton, showAlert } from '@/platform/alert';
import { type LivenessResult, livenessRecheck } from '@/services/api/liveness';

const LEAVE: AlertButton[] = [{ text: '确定', onPress: goBack }];

/** The check itself may have been passed: nobody should have to show their face again. */
const offerRetry = (onRetry: () => void): AlertButton[] => [
  { text: '返回', style: 'cancel', onPress: goBack },
  { text: '重试', onPress: onRetry },
];

/**
 * Asks the server how a check ended. `isVerified` asks anew whether the person is verified already, and
 * has the answer stored.
 */
export function useRecheck(isVerified: () => Promise<boolean>) {
  const navigation = useNavigation();
  const latestToken = useRef<string>(undefined);
  const [verifying, setVerifying] = useState(false);
  const [result, setResult] = useState<LivenessResult>();

  function recheck(authToken: string) {
    // A token serves once, and the same return can also come as a link from outside.
    if (authToken === latestToken.current) return;
    latestToken.current = authToken;
    ask(authToken, getAccount());
  }

  async function ask(authToken: string, account: Account) {
    const isLatest = () => authToken === latestToken.current;
    setVerifying(true);
    setResult(undefined);
    try {
      const answer = await livenessRecheck({ authToken }, account);
      if (isLatest()) setResult(answer);
      // Or what needs a verified name would ask for it once more.
      isVerified().catch(() => {});
    } catch (error) {
      // After a reload the page asks with a spent token again, maybe that of a passed check.
      const isDone = await isVerified().catch(() => false);
      if (!isDone && isLatest() && navigation.isFocused()) {
        const message = getErrorText(error, '核验失败，请重试');
        const askAgain = () => isLatest() && ask(authToken, account);
        showAlert('核验失败', message, isPassingTrouble(error) ? offerRetry(askAgain) : LEAVE);
      }
    }
    if (isLatest()) setVerifying(false);
  }

  return { verifying, result, recheck, clearResult: () => setResult(undefined) };
}
