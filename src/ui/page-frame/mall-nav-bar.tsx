/*
 * Fixes the app bar's colours and dark tone by setting them after the caller's props;
 * `borderBottom` stays the caller's choice but is off by default.
 */
import { firstLevelTheme } from '@/ui/theme';
import { AppNavBar, type AppNavBarProps } from './app-nav-bar';

export function MallNavBar({ borderBottom = false, ...props }: AppNavBarProps) {
  return (
    <AppNavBar
      {...props}
      backgroundColor={firstLevelTheme.chrome}
      backIconColor={firstLevelTheme.chromeText}
      borderBottom={borderBottom}
      borderColor={firstLevelTheme.chromeBorder}
      titleColor={firstLevelTheme.chromeText}
      tone="dark"
    />
  );
}
