/*
 * Draws one button of the shop's head, an icon above a short label, and leaves what a press does
 * to its parent.
 */
import { StyleSheet, Text } from 'react-native';
import { Icon, type IconProps } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';
import { storeTheme } from './store-theme';

interface StoreActionProps extends Pick<IconProps, 'icon'> {
  /**
   * Seen on one line and also spoken as the button's name.
   */
  label: string;
  onPress: () => void;
}

export const StoreAction = ({ icon, label, onPress }: StoreActionProps) => (
  <PressArea
    aria-label={label}
    onPress={onPress}
    pressedColor={storeTheme.chromePressed}
    style={styles.action}
  >
    <Icon color={storeTheme.chromeText} icon={icon} size={20} />
    <Text numberOfLines={1} style={styles.label}>
      {label}
    </Text>
  </PressArea>
);

/**
 * `flex: 1` shares the row evenly: four actions in a width of 360 get 90 each.
 */
const styles = StyleSheet.create({
  action: {
    flex: 1,
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xxs,
  },
  label: { ...pageText.footnote, color: storeTheme.chromeMuted },
});
