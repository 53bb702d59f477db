/*
 * Draws one of the trainer's icons by name, in the theme's text colour unless told otherwise, with
 * a fixed stroke width.
 */
import { Icon, type IconProps } from '@/ui/icon';
import { firstLevelTheme } from '@/ui/theme';
import { type CaacIconName, caacIcons } from './caac-icons';

interface CaacIconProps extends Pick<IconProps, 'size'> {
  name: CaacIconName;
  color?: string;
}

export function CaacIcon({ name, color = firstLevelTheme.text, size }: CaacIconProps) {
  return <Icon color={color} icon={caacIcons[name]} size={size} strokeWidth={1.7} />;
}
