/*
 * Builds the profile tab: a fixed top part, a refreshable scroll area with header, figures, grids
 * and banner, and the avatar guide laid over it. User and figures come from two hooks that are
 * reloaded together. Grid presses may be rerouted by the caller, while the other parts navigate
 * directly through push.
 */
import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AvatarGuideModal } from '@/features/profile/avatar-guide/avatar-guide-modal';
import { useAvatarGuide } from '@/features/profile/avatar-guide/use-avatar-guide';
import { useOnReturn } from '@/hooks/use-on-return';
import { BoundedRefreshScrollView } from '@/ui/bounded-refresh';
import { LightStatusBar } from '@/ui/page-frame/light-status-bar';
import { firstLevelTheme, layout, radii, spacing } from '@/ui/theme';
import { type EntryGrid, IconGrid } from './icon-grid';
import { InviteBanner } from './invite-banner';
import { ProfileHeader } from './profile-header';
import { ProfileHero } from './profile-hero';
import type { ProfileKey, ProfilePushes } from './profile-nav';
import { ProfileTopBar } from './profile-top-bar';
import { StatsSection } from './stats-section';
import { useProfileStats } from './use-profile-stats';
import { useProfileUser } from './use-profile-user';

interface BaseProfileScreenProps extends ProfilePushes {
  mainGrid: EntryGrid;
  serviceGrid: EntryGrid;
  /** What a press on an entry of the grids does, in place of opening it. */
  onItemPress?: (key: ProfileKey) => void;
}

/**
 * Without onItemPress the grids open their entries through push. The figures, the banner, the
 * header and the top bar use push in either case.
 */
export function BaseProfileScreen({
  push,
  pushWithParams,
  mainGrid,
  serviceGrid,
  onItemPress = push,
}: BaseProfileScreenProps) {
  const { top, bottom } = useSafeAreaInsets();
  const profile = useProfileUser();
  const stats = useProfileStats();
  // Shared by the scroll view and the guide, which needs to bring the avatar into view.
  const scroller = useRef<ScrollView>(null);
  // The header receives this ref as the guide's target, and the modal reads the same one, so both
  // mean the same view.
  const avatar = useRef<View>(null);

  // Both requests run side by side. The result holds one value for each, and a pull to refresh
  // counts as successful only if both are truthy: [true, false] gives false.
  const reload = () => Promise.all([profile.refresh(), stats.refresh()]);
  useOnReturn(reload);

  const guide = useAvatarGuide({
    isLoggedIn: profile.isLoggedIn,
    // Jumps without animation, so the avatar isn't still moving when the guide points at it.
    showAvatar: () => scroller.current?.scrollTo({ y: 0, animated: false }),
    // Route parameters are text, hence 'true' and not a boolean.
    openUpload: () => pushWithParams('settings', { autoPickAvatar: 'true' }),
  });

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <LightStatusBar />
      <ProfileHero />
      <ProfileTopBar push={push} role={profile.role} />
      <BoundedRefreshScrollView
        onRefresh={async () => (await reload()).every(Boolean)}
        ref={scroller}
        refreshBackgroundColor="transparent"
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.header}>
          <ProfileHeader avatarGuideTargetRef={avatar} profile={profile} push={push} />
        </View>
        <View style={[styles.sheet, { paddingBottom: layout.tabBarHeight + bottom + spacing.xl }]}>
          <StatsSection items={stats.items} onPress={push} />
          <IconGrid {...mainGrid} label="账户服务" onPress={onItemPress} />
          <InviteBanner onPress={() => push('inviteFlyer')} />
          <IconGrid {...serviceGrid} label="服务工具" onPress={onItemPress} />
        </View>
      </BoundedRefreshScrollView>
      <AvatarGuideModal
        onDismiss={guide.dismiss}
        onUpload={guide.upload}
        targetRef={avatar}
        visible={guide.visible}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: firstLevelTheme.chrome },
  header: { paddingTop: spacing.xs, paddingBottom: spacing.md },
  sheet: {
    flexGrow: 1,
    gap: spacing.md,
    paddingHorizontal: layout.pagePadding,
    borderTopLeftRadius: radii.lg,
    borderTopRightRadius: radii.lg,
    backgroundColor: firstLevelTheme.surface,
  },
});
