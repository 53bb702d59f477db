import { Redirect } from 'expo-router';
import { getRoleRoutes } from '@/core/navigation/routes';
import { getCurrentRole } from '@/core/storage';
import { getStartRoute } from './start-route';

export function AppEntry() {
  return <Redirect href={getStartRoute()} />;
}

/** The mall itself is a tab of each role. */
export function MallEntry() {
  return <Redirect href={getRoleRoutes(getCurrentRole()).mall} />;
}
