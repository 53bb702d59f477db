import { Stack } from 'expo-router';

/** The stack of the mall's pages, each with a bar of its own. */
export const MallLayout = () => <Stack screenOptions={{ headerShown: false }} />;
