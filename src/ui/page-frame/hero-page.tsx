/*
 * Stacks a bar and a sheet over the hero's picture. The background is absolute, whereas the bar
 * stays in the flow, so the sheet starts right below it and takes the rest of the height.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette, radii } from '@/ui/theme';
import { ClearNavBar } from './clear-nav-bar';
import { HeroBackground } from './hero-background';

interface HeroPageProps {
  title: string;
  /** White where it isn't given. */
  sheetColor?: string;
  /** Stands on a sheet below the bar. */
  children: ReactNode;
}

export function HeroPage({ title, sheetColor = palette.white, children }: HeroPageProps) {
  return (
    <View style={styles.page}>
      <HeroBackground />
      <ClearNavBar title={title} />
      <View style={[styles.sheet, { backgroundColor: sheetColor }]}>{children}</View>
    </View>
  );
}

/**
 * Clipping the sheet keeps its children inside the round corners, beside which the background
 * shows.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.black },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: radii.xl,
    borderTopRightRadius: radii.xl,
  },
});
