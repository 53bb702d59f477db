/*
 * Pairs the app's navigation bar with a light status bar, both for a dark bar.
 */
import { AppNavBar, type AppNavBarProps } from './app-nav-bar';
import { LightStatusBar } from './light-status-bar';
import { firstLevelTheme } from './theme';

export function MallNavBar({ borderBottom = false, ...props }: AppNavBarProps) {
  // The colours and `tone` follow the spread, so they override whatever the caller passes;
  // `borderBottom` stays the caller's choice.
  return (
    <>
      <LightStatusBar />
      <AppNavBar
        {...props}
        backgroundColor={firstLevelTheme.chrome}
        backIconColor={firstLevelTheme.chromeText}
        borderBottom={borderBottom}
        borderColor={firstLevelTheme.chromeBorder}
        titleColor={firstLevelTheme.chromeText}
        tone="dark"
      />
    </>
  );
}
