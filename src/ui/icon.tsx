import type { ComponentType } from 'react';

export interface IconProps {
  /** From `lucide-react-native/icons/<name>`: the set's index would bring all of its icons along. */
  icon: ComponentType<{
    'aria-hidden': true;
    color: string;
    fill: string;
    size: number;
    strokeWidth: number;
  }>;
  color: string;
  /** Draws the same outline as a full shape. */
  filled?: boolean;
  size?: number;
  strokeWidth?: number;
}

/** A line icon that screen readers pass over: the control around it has the label. */
export function Icon({
  icon: Drawing,
  color,
  filled = false,
  size = 24,
  strokeWidth = 1.75,
}: IconProps) {
  const fill = filled ? color : 'none';
  return <Drawing aria-hidden color={color} fill={fill} size={size} strokeWidth={strokeWidth} />;
}
