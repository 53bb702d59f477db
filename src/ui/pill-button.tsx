/*
 * Sets colours and opacities on `Button` that the caller's props can replace, as they are spread
 * later; `style` is merged instead, so the round ends stay unless it overrides them.
 */
import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from './button';
import { firstLevelTheme, radii } from './theme';

/** The round-ended button that ends a form or a choice. */
export function PillButton({ style, ...props }: ButtonProps) {
  return (
    <Button
      blockedOpacity={0.85}
      color={firstLevelTheme.chrome}
      pressedOpacity={0.85}
      titleColor={firstLevelTheme.chromeText}
      {...props}
      style={[styles.pill, style]}
    />
  );
}

const styles = StyleSheet.create({ pill: { borderRadius: radii.pill } });
