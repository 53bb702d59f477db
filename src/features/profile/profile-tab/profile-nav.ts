import type { useProfileNav } from '@/core/navigation/use-screen-nav';

type ProfileNav = ReturnType<typeof useProfileNav>;

/** The pages of the profile that open without parameters. */
export type ProfileKey = Parameters<ProfileNav['push']>[0];

/** How everything on the tab opens pages: of two presses in a row, only the first does. */
export type ProfilePushes = Pick<ProfileNav, 'push' | 'pushWithParams'>;
