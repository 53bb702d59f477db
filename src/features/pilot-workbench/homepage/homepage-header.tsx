import { StyleSheet, View } from 'react-native';
import { AppNavBar } from '@/ui/page-frame/app-nav-bar';
import { HeroBackground } from '@/ui/page-frame/hero-background';
import { colors } from './homepage-theme';

interface HomepageHeaderProps {
  title: string;
  /** White, for above the sheet; else a piece of the sky, behind which the portrait leaves. */
  solid: boolean;
}

/** Lies over the page. */
export function HomepageHeader({ title, solid }: HomepageHeaderProps) {
  return (
    <View style={styles.bar}>
      {!solid && <HeroBackground />}
      <AppNavBar {...(solid ? SOLID : CLEAR)} title={title} />
    </View>
  );
}

const SOLID = {
  tone: 'light',
  backgroundColor: colors.white,
  borderColor: colors.border,
  titleColor: colors.text,
} as const;

const CLEAR = {
  tone: 'dark',
  backgroundColor: 'transparent',
  borderBottom: false,
  titleColor: colors.white,
} as const;

const styles = StyleSheet.create({ bar: { position: 'absolute', top: 0, left: 0, right: 0 } });
