import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useSecondsUntil } from './use-seconds-until';
import { useSingleRun } from './use-single-run';

const RESEND_MS = 60_000;

/**
 * Asks for an SMS code with `send`, which tells whether one is on its way and words a failure itself. The
 * next code can be asked for a minute after one was sent, and at once after a failure.
 */
export function useSmsCode(send: () => Promise<boolean>) {
  const [nextSend, setNextSend] = useState(0);
  const countdown = useSecondsUntil(nextSend);
  const { busy, run } = useSingleRun();
  /** For the field that takes the code: it gets the focus once the code is on its way. */
  const codeInput = useRef<TextInput>(null);

  async function sendCode() {
    if (countdown > 0 || !(await send())) return;
    setNextSend(Date.now() + RESEND_MS);
    codeInput.current?.focus();
  }

  return {
    codeInput,
    canSendCode: countdown === 0 && !busy,
    /** What the button says. */
    sendLabel: countdown > 0 ? `${countdown}s` : '获取验证码',
    sendCode: () => run(sendCode),
  };
}
