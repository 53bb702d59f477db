/*
 * Gives the base screen the pilot's entries in rows of four. Grid presses pass through the guard
 * and useEntryPress first; the screen's other links use the plain push.
 */
import { BaseProfileScreen } from './base-profile-screen';
import { PILOT_MAIN_ENTRIES, PILOT_SERVICE_ITEMS } from './profile-entries';
import type { ProfilePushes } from './profile-nav';
import { useEntryPress } from './use-entry-press';
import { usePilotProfileGuard } from './use-pilot-profile-guard';

export function FlyerProfile(pushes: ProfilePushes) {
  const openAllowed = usePilotProfileGuard(pushes.push);
  return (
    <BaseProfileScreen
      {...pushes}
      mainGrid={{ items: PILOT_MAIN_ENTRIES, cols: 4 }}
      onItemPress={useEntryPress(openAllowed)}
      serviceGrid={{ items: PILOT_SERVICE_ITEMS, cols: 4 }}
    />
  );
}
