import { palette } from '@/ui/theme';
import { AppNavBar, type AppNavBarProps } from './app-nav-bar';

type ClearNavBarProps = Omit<
  AppNavBarProps,
  'backgroundColor' | 'borderBottom' | 'borderColor' | 'tone'
>;

/** For above a dark picture, which reaches to the screen's top. */
export function ClearNavBar(props: ClearNavBarProps) {
  return (
    <AppNavBar
      backgroundColor="transparent"
      borderBottom={false}
      titleColor={palette.white}
      tone="dark"
      {...props}
    />
  );
}
