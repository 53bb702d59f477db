import { useEffect, useState } from 'react';
import { getCurrentRole, getSessionEpoch, isPrivacyConsented } from '@/core/storage';
import { toast } from '@/core/toast';
import { enterOwnChat, isInOwnChat } from './own-chat-login';

type ChatLogin = 'running' | 'done' | 'failed';

/** Tried once for each screen. */
export function useChatLogin(): ChatLogin {
  const [login, setLogin] = useState(readLogin);

  useEffect(() => {
    if (login !== 'running') return;
    const role = getCurrentRole();
    const epoch = getSessionEpoch(role);
    let isGone = false;
    enterChat().then((end) => {
      // Nobody hears of a login that a newer one has replaced.
      if (isGone || getSessionEpoch(role) !== epoch) return;
      if (end === 'failed') toast.error('登录失败', '请稍后重试');
      setLogin(end);
    });
    return () => {
      isGone = true;
    };
  }, [login]);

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
