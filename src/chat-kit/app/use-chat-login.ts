import { useIsFocused } from 'expo-router';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useStoreValue } from '@/chat-kit/core/use-store-value';
import { getCurrentRole, getSessionEpoch, isPrivacyConsented } from '@/core/storage';
import { toast } from '@/core/toast';
import { StoreName, TUIStore } from '@/platform/im';
import { watchIMLogin } from '@/services/im-login';
import { enterOwnChat, isInOwnChat } from './own-chat-login';

type ChatLogin = 'running' | 'done' | 'failed';

/** Tried once for each screen, and again when the other role's account has taken the chat over. */
export function useChatLogin(): ChatLogin {
  const isInFront = useIsFocused();
  const accountID = useStoreValue(StoreName.USER, 'accountID');
  const ownLogin = useSyncExternalStore(watchIMLogin, readLogin);
  const [login, setLogin] = useState(ownLogin);
  /** Once this screen has been in the chat. */
  const [ownID, setOwnID] = useState(login === 'done' ? accountID : undefined);
  const isTakenOver = login === 'done' && accountID !== ownID;
  // The way back may have failed for want of a network.
  const isLeftOutside = login === 'failed' && ownID !== undefined && !isInFront;
  // After a start without a network the app gets in by itself, or another screen does first.
  const isInByNow = login === 'failed' && isInFront && ownLogin === 'done';
  if (isTakenOver || isLeftOutside || isInByNow) setLogin('running');

  useEffect(() => {
    if (login !== 'running' || !isInFront) return;
    const role = getCurrentRole();
    const epoch = getSessionEpoch(role);
    let isGone = false;
    enterChat().then((end) => {
      // Nobody hears of a login that a newer one has replaced.
      if (isGone || getSessionEpoch(role) !== epoch) return;
      if (end === 'failed') toast.error('登录失败', '请稍后重试');
      if (end === 'done') setOwnID(getAccountID());
      setLogin(end);
    });
    return () => {
      isGone = true;
    };
  }, [isInFront, login]);

  useEffect(() => {
    if (!isPrivacyConsented())
      toast.error('请先同意隐私政策', '您需要同意隐私政策才能使用聊天功能');
  }, []);

  return login;
}

/** Whoever is in the chat already sees no waiting. */
function readLogin(): ChatLogin {
  if (!isPrivacyConsented()) return 'failed';
  return isInOwnChat() ? 'done' : 'running';
}

async function enterChat(): Promise<ChatLogin> {
  try {
    return (await enterOwnChat()) ? 'done' : 'failed';
  } catch (error) {
    console.error('IM auto login failed:', error);
    return 'failed';
  }
}

const getAccountID = () => TUIStore.getData(StoreName.USER, 'accountID');
