import { Stack } from 'expo-router';

/** The order form and the pages that supply a piece of it. */
export function CreateOrderLayout() {
  return (
    <Stack screenOptions={{ headerShown: false }}>
      <Stack.Screen name="index" />
      <Stack.Screen name="select-flyer" />
      <Stack.Screen name="select-service/index" />
      <Stack.Screen name="operation-related" />
    </Stack>
  );
}
