/*
 * Fills the shared profile screen with the user's entries. Presses are tracked and then open their
 * page directly, with no check of the person's verification between.
 */
import { BaseProfileScreen } from './base-profile-screen';
import { USER_MAIN_ENTRIES, USER_SERVICE_ITEMS } from './profile-entries';
import type { ProfilePushes } from './profile-nav';
import { useEntryPress } from './use-entry-press';

export function UserProfile(pushes: ProfilePushes) {
  return (
    <BaseProfileScreen
      {...pushes}
      mainGrid={{ items: USER_MAIN_ENTRIES, cols: 3 }}
      onItemPress={useEntryPress(pushes.push)}
      serviceGrid={{ items: USER_SERVICE_ITEMS, cols: 4 }}
    />
  );
}
