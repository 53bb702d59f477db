import { Stack } from 'expo-router';

/** The stack of the screens that both roles reach; those not named here enter in the default way. */
export function CommonLayout() {
  return (
    <Stack screenOptions={{ headerShown: false }}>
      <Stack.Screen name="login" options={{ animation: 'fade' }} />
    </Stack>
  );
}
