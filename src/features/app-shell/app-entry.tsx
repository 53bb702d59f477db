/*
 * Sends the app's entry route on to whatever getStartRoute returns.
 */
import { Redirect } from 'expo-router';
import { getStartRoute } from './start-route';

export function AppEntry() {
  return <Redirect href={getStartRoute()} />;
}
