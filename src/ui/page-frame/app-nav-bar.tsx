/*
 * Draws a page's top bar: padding for the system's status bar, then a row with the back button,
 * the title and an optional element at the right. `tone` picks the theme that fills in the colours
 * the caller leaves out, and a dark tone also mounts the light status bar. The other bars of this
 * folder that carry a title wrap this one and set its colours.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goBack } from '@/core/navigation/go-back';
import { IconButton } from '@/ui/icon-button';
import { darkTheme, layout, lightTheme, spacing, typography } from '@/ui/theme';
import { LightStatusBar } from './light-status-bar';

export interface AppNavBarProps {
  title?: string;
  /** That of the ground, also where the bar is clear. The system's letters go by it. */
  tone?: 'light' | 'dark';
  /**
   * Doesn't affect the system's letters: a dark ground given here needs `tone` set to dark as
   * well.
   */
  backgroundColor?: string;
  /**
   * Colours the back icon too, unless `backIconColor` is given.
   */
  titleColor?: string;
  titleStyle?: StyleProp<TextStyle>;
  backIconColor?: string;
  borderBottom?: boolean;
  /**
   * Has an effect only while `borderBottom` is on.
   */
  borderColor?: string;
  showBack?: boolean;
  /** Takes the place of going back in the navigation stack. */
  onBack?: () => void;
  right?: ReactNode;
  /** Below the system's status bar. */
  height?: number;
  /**
   * Comes last in the bar's styles, so it can replace the padding and the ground, or take the bar
   * out of the flow as the order page's shell does.
   */
  style?: StyleProp<ViewStyle>;
}

export function AppNavBar({
  title,
  tone = 'light',
  backgroundColor,
  titleColor,
  titleStyle,
  backIconColor,
  borderBottom = true,
  borderColor,
  showBack = true,
  onBack = goBack,
  right,
  height = layout.headerHeight,
  style,
}: AppNavBarProps) {
  // The inset is added above the row, so with a top inset of 44 and a `height` of 56 the bar is at
  // least 100 high.
  const insets = useSafeAreaInsets();
  const theme = tone === 'dark' ? darkTheme : lightTheme;
  const color = titleColor ?? theme.text;
  return (
    <View
      style={[
        styles.bar,
        { paddingTop: insets.top, backgroundColor: backgroundColor ?? theme.surface },
        borderBottom && [styles.line, { borderBottomColor: borderColor ?? theme.border }],
        style,
      ]}
    >
      {tone === 'dark' && <LightStatusBar />}
      <View style={[styles.row, { minHeight: height }]}>
        <View style={styles.slot}>
          {showBack && (
            <IconButton
              color={backIconColor ?? color}
              hitSlop={12}
              icon={ChevronLeft}
              label="返回"
              onPress={onBack}
            />
          )}
        </View>
        <Text
          numberOfLines={1}
          role={title ? 'heading' : undefined}
          style={[styles.title, { color }, titleStyle]}
        >
          {title}
        </Text>
        <View style={styles.slot}>{right}</View>
      </View>
    </View>
  );
}

/**
 * Both slots have the same width and stay in place when empty. This keeps the title in the middle
 * of the bar without a back button or anything at the right.
 */
const styles = StyleSheet.create({
  bar: { width: '100%' },
  line: { borderBottomWidth: StyleSheet.hairlineWidth },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.xxs,
  },
  slot: {
    width: 56,
    minHeight: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {
    flex: 1,
    fontSize: typography.title,
    fontWeight: '700',
    lineHeight: Math.round(typography.title * 1.2),
    textAlign: 'center',
  },
});
