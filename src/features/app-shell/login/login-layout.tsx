/*
 * Stacks the two login screens without headers, on the frame's own background; index fades in and
 * sms slides in.
 */
import { Stack } from 'expo-router';
import { LOGIN_FRAME } from './login-frame';

export function LoginLayout() {
  return (
    <Stack
      screenOptions={{ headerShown: false, contentStyle: { backgroundColor: LOGIN_FRAME.bg } }}
    >
      <Stack.Screen name="index" options={{ animation: 'fade' }} />
      <Stack.Screen name="sms" options={{ animation: 'slide_from_right' }} />
    </Stack>
  );
}
