/*
 * Connects the user's tab to the navigation, so `UserProfile` gets its pushes as props.
 */
import { useProfileNav } from '@/core/navigation/use-screen-nav';
import { UserProfile } from './user-profile';

export function UserProfilePage() {
  const { push, pushWithParams } = useProfileNav();
  return <UserProfile push={push} pushWithParams={pushWithParams} />;
}
