import { useIsFocused } from 'expo-router';
import { useOwnRecord } from '@/features/profile/use-own-record';
import { useRecord } from '@/hooks/use-record';
import { resolveImageUrl } from '@/ui/image-url';

export type ProfileUser = ReturnType<typeof useProfileUser>;

/** Who the tab belongs to: as stored at first, then as the server knows them. */
export function useProfileUser() {
  const { role, person, refresh: askServer } = useOwnRecord();
  // Drawn anew when the tab comes back to the front: another page may have changed the record.
  useIsFocused();

  const { refresh } = useRecord(async () => {
    try {
      await askServer();
    } catch (error) {
      console.warn('[useProfileUser] refresh failed:', String(error));
      throw error;
    }
  }, [askServer]);

  const { nickname, userId, avatarUrl, realPerson, pilotAuditStatus } = person;
  const { kaId, kaCompanyName, kaCityName } = person;
  return {
    role,
    nickname,
    userId,
    avatarUrl: resolveImageUrl(avatarUrl),
    isVerified: realPerson,
    pilotAuditStatus,
    kaId,
    kaCompanyName,
    kaCityName,
    isLoggedIn: Boolean(nickname || userId),
    refresh,
  };
}
