/*
 * Draws the SMS login form on a scaled design frame and joins it to the hook that holds its state.
 * The role comes from the route, is stored as the current one and goes to the hook, which does the
 * checks, the requests and the navigation. Most parts stand at absolute places multiplied by the
 * scale, while the agreement and the error line stay in the flow. The footer also depends on the
 * window height, so a short window pulls it up towards the code field.
 */
import { router } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { commonRoutes } from '@/core/navigation/routes';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { isAppRole, setCurrentRole } from '@/core/storage';
import { tidyPhone } from '@/core/validation';
import { loginImages } from '@/ui/images/login';
import { PressArea } from '@/ui/press-area';
import { spacing } from '@/ui/theme';
import { AgreementRow } from './agreement-row';
import { LoginButton } from './login-button';
import { LoginField } from './login-field';
import { LoginScreenFrame } from './login-screen-frame';
import { loginStyles } from './login-styles';
import { SendCodeButton } from './send-code-button';
import { ERROR_GAP, placeSmsLoginFooter, SMS_LOGIN_LAYOUT as places } from './sms-login-layout';
import { useLoginLayoutScale } from './use-login-layout-scale';
import { useSmsLogin } from './use-sms-login';

/**
 * Built once outside the component, so each render hands the frame the same array.
 */
const DECORATIONS = [
  { source: loginImages.decorGlowSms, place: places.decorGlow },
  { source: loginImages.decorWaveSms, place: places.decorWave },
];

export function SmsLoginScreen() {
  const params = useRouteParams<'/login/sms'>();
  // The parameter can be missing or hold any text, so a value like 'admin' counts as 'user'.
  const role = isAppRole(params.role) ? params.role : 'user';
  useEffect(() => setCurrentRole(role), [role]);

  const form = useSmsLogin(role);
  const { rect, scale, windowHeight } = useLoginLayoutScale();
  // At scale 1 the content needs 698 + 14 + 8 + 52 = 772. A window of 700 lacks 72, so the button
  // moves from 639 to 567 and the agreement from 698 to 626. The lift stops at 145, so below a
  // height of 627 the content stays taller than the window.
  const footer = placeSmsLoginFooter(scale, windowHeight);
  /** At the least: large text moves the line below. */
  const titleHeight = (places.subtitle.top - places.title.top) * scale;

  return (
    <LoginScreenFrame
      contentBottom={footer.contentBottom}
      decorations={DECORATIONS}
      keyboardOffset={footer.contentBottom - places.fieldCode.top * scale}
    >
      <BackArea />
      <View style={[rect(places.title), styles.texts]}>
        <Text role="heading" style={[loginStyles.title, { minHeight: titleHeight }]}>
          验证码登录
        </Text>
        <Text style={loginStyles.subtitle}>未注册的手机号验证登录后将自动注册</Text>
      </View>
      <LoginField
        autoComplete="tel"
        inputMode="tel"
        label="手机号"
        onChangeText={(text) => form.setPhone(tidyPhone(text, form.phone))}
        onSubmitEditing={() => form.codeInput.current?.focus()}
        place={places.fieldPhone}
        placeholder="请输入手机号"
        value={form.phone}
      />
      <LoginField
        autoComplete="one-time-code"
        inputMode="numeric"
        label="验证码"
        maxLength={8}
        onChangeText={form.setCode}
        onSubmitEditing={form.login}
        place={places.fieldCode}
        placeholder="请输入验证码"
        ref={form.codeInput}
        value={form.code}
      >
        <SendCodeButton
          disabled={!form.canSendCode}
          label={form.sendLabel}
          onPress={form.sendCode}
        />
      </LoginField>
      <LoginButton busy={form.busy} onPress={form.login} style={rect(footer.btnLogin)} />
      {/* In the flow, unlike the rest, so that the content grows with large text. */}
      <View
        style={{
          marginTop: footer.agreement.top * scale,
          marginHorizontal: footer.agreement.left * scale,
          paddingBottom: spacing.md,
        }}
      >
        <AgreementRow agreed={form.agreed} onToggle={form.toggleAgreed} />
        <Text aria-live="polite" style={[loginStyles.error, styles.error]}>
          {form.error}
        </Text>
      </View>
    </LoginScreenFrame>
  );
}

/** An invisible place in the corner that goes back to the choice of the role. */
function BackArea() {
  // The inset keeps the area clear of the status bar or a notch.
  const { top } = useSafeAreaInsets();
  // A screen opened directly by its address has nothing to go back to, so the login route takes
  // its place instead.
  const goBack = () => (router.canGoBack() ? router.back() : router.replace(commonRoutes.login));
  return (
    <PressArea
      aria-label="返回"
      hitSlop={12}
      onPress={goBack}
      style={[styles.back, { top: top + 4 }]}
    />
  );
}

const styles = StyleSheet.create({
  back: { position: 'absolute', left: 8, width: 44, height: 44 },
  // As high as its texts, or they would shrink.
  texts: { height: 'auto' },
  error: { marginTop: ERROR_GAP },
});
