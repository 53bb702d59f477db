import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { firstLevelTheme } from '@/ui/theme';
import { AppNavBar, type AppNavBarProps } from './app-nav-bar';
import { MallNavBar } from './mall-nav-bar';

interface BarPageProps extends Pick<AppNavBarProps, 'onBack' | 'right' | 'showBack' | 'title'> {
  /** That of the bar, which is dark unless it is said. */
  tone?: 'dark' | 'light';
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Light content below a plain bar. */
export function BarPage({ tone, style, children, ...bar }: BarPageProps) {
  const Bar = tone === 'light' ? AppNavBar : MallNavBar;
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
