/*
 * Connects the pilot's profile to the navigation by passing both push functions down.
 */
import { useProfileNav } from '@/core/navigation/use-screen-nav';
import { FlyerProfile } from './flyer-profile';

export function PilotProfilePage() {
  const { push, pushWithParams } = useProfileNav();
  return <FlyerProfile push={push} pushWithParams={pushWithParams} />;
}
