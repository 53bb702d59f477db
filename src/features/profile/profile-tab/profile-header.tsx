/*
 * Draws the avatar beside what is known of the person. `isLoggedIn` decides the right side: the
 * lines about the person, or a prompt to log in. The avatar can be pressed only when it has an
 * address, as the preview needs a picture to show. `push` serves the prompt alone; `PersonLines`
 * gets just the profile. The outer ref goes to the plain view around the avatar, so the guide can
 * find that place on the screen.
 */
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/ui/avatar';
import { previewImages } from '@/ui/image-preview';
import { PressArea } from '@/ui/press-area';
import { darkText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { PersonLines } from './person-lines';
import type { ProfilePushes } from './profile-nav';
import type { ProfileUser } from './use-profile-user';

interface ProfileHeaderProps extends Pick<ProfilePushes, 'push'> {
  /** Leads to the avatar's place. */
  avatarGuideTargetRef: Ref<View>;
  profile: ProfileUser;
}

export function ProfileHeader({ avatarGuideTargetRef, profile, push }: ProfileHeaderProps) {
  const { avatarUrl, isLoggedIn } = profile;
  return (
    <View style={styles.row}>
      {/* Phones leave out views that only lay out, and couldn't tell its place then. */}
      <View collapsable={false} ref={avatarGuideTargetRef}>
        <PressArea
          accessibilityHint={avatarUrl ? '打开头像预览' : undefined}
          aria-label="头像"
          disabled={!avatarUrl}
          onPress={() => previewImages([avatarUrl])}
          pressedOpacity={0.68}
          style={styles.frame}
        >
          <Avatar size={62} tone="dark" uri={avatarUrl} />
        </PressArea>
      </View>
      {isLoggedIn ? <PersonLines profile={profile} /> : <LoginPrompt push={push} />}
    </View>
  );
}

/**
 * Logging in starts from the settings page, so the prompt opens that one.
 */
function LoginPrompt({ push }: Pick<ProfilePushes, 'push'>) {
  return (
    <PressArea aria-label="登录账户" onPress={() => push('settings')} style={styles.prompt}>
      <Text style={styles.promptTitle}>登录 / 注册</Text>
      <Text style={styles.promptText}>登录后管理账户与服务</Text>
    </PressArea>
  );
}

/**
 * The frame's radius follows from the avatar: 62 wide, plus 1 of padding and 1 of border on both
 * sides, makes 66, and half of that is 33. Change the avatar's size and the radius has to change
 * with it, or the ring is no circle.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 82,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: layout.pagePadding,
  },
  frame: {
    padding: 1,
    borderWidth: 1,
    borderColor: firstLevelTheme.chromeBorder,
    borderRadius: 33,
  },
  prompt: { flex: 1, gap: spacing.xxs },
  promptTitle: { ...darkText.display, color: firstLevelTheme.chromeText },
  promptText: { ...darkText.footnote, color: firstLevelTheme.chromeTextSecondary },
});
