/*
 * Frames a page with a light title over a dark ground and puts its content on a white sheet that
 * fills the height below the bar. The bar has neither fill nor border, so what lies behind it
 * stays visible.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppNavBar } from './app-nav-bar';
import { HeroBackground } from './hero-background';
import { LightStatusBar } from './light-status-bar';
import { palette, radii } from './theme';

interface HeroPageProps {
  title: string;
  /** Stands on a white sheet below the bar. */
  children: ReactNode;
}

export function HeroPage({ title, children }: HeroPageProps) {
  return (
    <View style={styles.page}>
      <LightStatusBar />
      <HeroBackground />
      <AppNavBar
        backgroundColor="transparent"
        borderBottom={false}
        title={title}
        titleColor={palette.white}
      />
      <View style={styles.sheet}>{children}</View>
    </View>
  );
}

/**
 * Without `overflow` the children's square corners would cover the sheet's rounded ones.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.black },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: radii.xl,
    borderTopRightRadius: radii.xl,
    backgroundColor: palette.white,
  },
});
