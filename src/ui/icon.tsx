import type { ComponentType } from 'react';

export interface IconProps {
  /** From `lucide-react-native/icons/<name>`: the set's index would bring all of its icons along. */
  icon: ComponentType<{ 'aria-hidden': true; color: string; size: number; strokeWidth: number }>;
  color: string;
  size?: number;
  strokeWidth?: number;
}

/** A line icon that screen readers pass over: the control around it has the label. */
export function Icon({ icon: Drawing, color, size = 24, strokeWidth = 1.75 }: IconProps) {
  return <Drawing aria-hidden color={color} size={size} strokeWidth={strokeWidth} />;
}
