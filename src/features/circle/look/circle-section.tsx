/*
 * Wraps a section's children in a view with a bottom margin, `sectionGap` unless given; `style`
 * comes later in the array, so a `marginBottom` set there wins.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { circleLayout } from './circle-tokens';

interface CircleSectionProps {
  marginBottom?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function CircleSection({
  marginBottom = circleLayout.sectionGap,
  style,
  children,
}: CircleSectionProps) {
  return <View style={[{ marginBottom }, style]}>{children}</View>;
}
