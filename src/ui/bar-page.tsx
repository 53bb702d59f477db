/*
 * Puts a navigation bar, the dark one by default, above the caller's children on a ground that
 * fills the screen.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppNavBar, type AppNavBarProps } from './app-nav-bar';
import { MallNavBar } from './mall-nav-bar';
import { firstLevelTheme } from './theme';

interface BarPageProps extends Pick<AppNavBarProps, 'onBack' | 'right' | 'showBack' | 'title'> {
  tone?: keyof typeof BARS;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The keys are also the values that `tone` accepts. Both bars get the same props, so another one
 * would have to take them too.
 */
const BARS = { dark: MallNavBar, light: AppNavBar } as const;

/** Light content below a plain bar. */
export function BarPage({ tone = 'dark', style, children, ...bar }: BarPageProps) {
  const Bar = BARS[tone];
  return (
    <View style={[styles.page, style]}>
      <Bar {...bar} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: firstLevelTheme.content },
});
