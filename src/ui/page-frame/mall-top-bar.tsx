/*
 * Draws a dark top bar with free content instead of a title and a back button. The outer view pads
 * by the top inset, so its colour also lies behind the system's letters, which are made light to
 * match.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { firstLevelTheme, layout } from '@/ui/theme';
import { LightStatusBar } from './light-status-bar';

interface MallTopBarProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

export function MallTopBar({ children, style, contentStyle }: MallTopBarProps) {
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.area, { paddingTop: insets.top }, style]}>
      <LightStatusBar />
      <View style={[styles.content, contentStyle]}>{children}</View>
    </View>
  );
}

/**
 * A minimum height, so taller content makes the bar grow instead of being cut.
 */
const styles = StyleSheet.create({
  area: { width: '100%', backgroundColor: firstLevelTheme.chrome },
  content: { minHeight: layout.headerHeight, flexDirection: 'row', alignItems: 'center' },
});
