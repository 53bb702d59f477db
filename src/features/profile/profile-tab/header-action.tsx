/*
 * Draws one round icon button for the dark header, with its pressed colour taken from the tab's
 * palette.
 */
import { StyleSheet } from 'react-native';
import { Icon, type IconProps } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme } from '@/ui/theme';
import { profileColors } from './profile-colors';

interface HeaderActionProps {
  icon: IconProps['icon'];
  /** What screen readers say in place of the icon. */
  label: string;
  onPress: () => void;
}

/**
 * The button is 44 wide and high, and hitSlop adds 4 on each side, so touches count over 52 by 52.
 */
export function HeaderAction({ icon, label, onPress }: HeaderActionProps) {
  return (
    <PressArea
      aria-label={label}
      hitSlop={4}
      onPress={onPress}
      pressedColor={profileColors.heroPressed}
      style={styles.button}
    >
      <Icon color={firstLevelTheme.chromeText} icon={icon} size={21} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
  },
});
