/*
 * Lets the visitor choose between the two roles and leads on from there. The places come from the
 * design frame and are scaled to the window, while the shared screen frame adds the decorations
 * and scrolls if the window is too short. A choice first stores the role, then goes to that role's
 * home or to its SMS login.
 */
import { router } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';
import { openPage } from '@/core/navigation/open-page';
import { commonRoutes, getRoleHomeRoute } from '@/core/navigation/routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { type AppRole, isRoleLoggedIn, setCurrentRole } from '@/core/storage';
import { loginImages } from '@/ui/images/login';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { LoginScreenFrame } from './login-screen-frame';
import { loginStyles } from './login-styles';
import { ROLE_SELECT_LAYOUT as places } from './role-select-layout';
import { useLoginLayoutScale } from './use-login-layout-scale';

/**
 * The screen frame uses each top as the key, so no two decorations may share one.
 */
const DECORATIONS = [
  { source: loginImages.decorGlow, place: places.decorGlow },
  { source: loginImages.decorWave, place: places.decorWave },
];

/** The captions stand inside the pictures. */
const ROLES = [
  {
    role: 'user',
    caption: '我是用户，找飞手、买无人机',
    source: loginImages.roleUser,
    place: places.roleUser,
  },
  {
    role: 'pilot',
    caption: '我是飞手，接订单、学技术',
    source: loginImages.rolePilot,
    place: places.rolePilot,
  },
] as const;

/**
 * Added after scaling, so it stays 32 in every window. At scale 1 the content ends at 469 + 51 +
 * 32 = 552.
 */
const SPACE_BELOW = 32;

export function RoleSelectScreen() {
  const { rect, scale, topCenter } = useLoginLayoutScale();
  const guard = useNavigationGuard();

  const chooseRole = (role: AppRole) =>
    guard(() => {
      // Set before either page opens, whether or not this role is logged in.
      setCurrentRole(role);
      // With a login at hand it goes back to the home, dropping the pages above it; otherwise the
      // login opens on top and learns the role from its params.
      if (isRoleLoggedIn(role)) router.dismissTo(getRoleHomeRoute(role));
      else openPage({ pathname: commonRoutes.loginSms, params: { role } });
    });

  // The slogan gets the gap between both tops, 267 - 224 = 43 at scale 1, which puts the subtitle
  // at its design place without positioning it.
  const { slogan, subtitle, rolePilot } = places;
  /** At the least: large text moves the line below. */
  const sloganHeight = (subtitle.top - slogan.top) * scale;
  return (
    <LoginScreenFrame
      contentBottom={(rolePilot.top + rolePilot.height) * scale + SPACE_BELOW}
      decorations={DECORATIONS}
    >
      <Picture source={loginImages.logo} style={rect(places.logo)} />
      <View style={topCenter(slogan.top)}>
        <Text role="heading" style={[loginStyles.slogan, { minHeight: sloganHeight }]}>
          你的专属作业管家
        </Text>
        <Text style={loginStyles.roleSubtitle}>选择您的身份</Text>
      </View>
      {ROLES.map(({ role, caption, source, place }) => (
        <PressArea
          aria-label={caption}
          key={role}
          onPress={() => chooseRole(role)}
          pressedOpacity={loginStyles.pressed.opacity}
          style={rect(place)}
        >
          <Picture source={source} style={styles.picture} />
        </PressArea>
      ))}
    </LoginScreenFrame>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
});
