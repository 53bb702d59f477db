/*
 * Holds the state of the SMS login form and runs its two requests, sending a code and logging in.
 * Each action checks its input first and answers a bad one with an error text and a toast, without
 * a request. Login then asks the server, completes the session and only after that leaves the
 * screen, so a failure in either step keeps what was typed.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { getErrorText } from '@/core/http';
import { getRoleHomeRoute } from '@/core/navigation/routes';
import { useRouteAnswer } from '@/core/navigation/use-route-answer';
import type { AppRole } from '@/core/storage';
import { toast } from '@/core/toast';
import { isValidPhone, isValidSmsCode } from '@/core/validation';
import { useSingleRun } from '@/hooks/use-single-run';
import { useSmsCode } from '@/hooks/use-sms-code';
import { loginBySms, sendLoginSms, toApiSmsLoginRole } from '@/services/api/login';
import { completeLogin } from '@/session';

/** What the SMS login form holds and does. */
export function useSmsLogin(role: AppRole) {
  const [phone, setPhone] = useState('');
  const [code, setCode] = useState('');
  const [agreed, setAgreed] = useState(false);
  const [error, setError] = useState('');
  const loggingIn = useSingleRun();
  const { isAsked, answerAndLeave } = useRouteAnswer<'/login/sms'>();

  /** Shows a failure below the form and as a toast. */
  const refuse = (text: string, title: string, message?: string) => {
    setError(text);
    toast.info(title, message);
  };

  const smsCode = useSmsCode(async () => {
    setError('');
    try {
      await sendLoginSms(phone.trim(), role);
      toast.info('验证码已发送', '如未收到请稍后重试');
      // The result tells useSmsCode whether a code went out; after a failed send the button can be
      // pressed again without a countdown.
      return true;
    } catch (failure) {
      setError(getErrorText(failure, '验证码发送失败，请稍后重试'));
      toast.error('发送失败');
      return false;
    }
  });

  const sendCode = () => {
    if (!isValidPhone(phone)) {
      return refuse('请输入正确的手机号', '请输入手机号', '请填写 11 位有效手机号');
    }
    // While a login is running, a tap here does nothing, so no new code is requested in the middle
    // of it.
    if (!loggingIn.isRunning()) return smsCode.sendCode();
  };

  const login = () => {
    // Comes before the checks, so a second tap during a login can't raise an error text either.
    if (loggingIn.isRunning()) return;
    if (!agreed) {
      return refuse('请先阅读并同意相关协议', '请先同意协议', '请勾选用户协议与隐私政策');
    }
    if (!isValidPhone(phone)) return refuse('请输入正确的手机号', '请输入手机号');
    if (!isValidSmsCode(code)) return refuse('请输入验证码', '请输入验证码');
    return loggingIn.run(async () => {
      setError('');
      try {
        const result = await loginBySms({
          appRole: role,
          mobile: phone.trim(),
          code: code.trim(),
          role: toApiSmsLoginRole(role),
        });
        await completeLogin(role, result);
        // With isAsked set, the screen leaves by giving its answer, and no home route is opened.
        if (isAsked) answerAndLeave(true);
        // Replaces this screen, or goes back to a tree that an expired session left below it.
        else router.dismissTo(getRoleHomeRoute(role));
      } catch (failure) {
        const text = getErrorText(failure, '登录失败，请稍后重试');
        setError(text);
        toast.error('登录失败', text);
      }
    });
  };

  return {
    phone,
    setPhone,
    code,
    setCode,
    codeInput: smsCode.codeInput,
    agreed,
    toggleAgreed: () => setAgreed(!agreed),
    error,
    busy: loggingIn.busy,
    sendLabel: smsCode.sendLabel,
    canSendCode: smsCode.canSendCode && !loggingIn.busy,
    sendCode,
    login,
  };
}
