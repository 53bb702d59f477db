/*
 * Fills a tab with the placeholder page, taking the title from the tab and the user's role.
 */
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type AppTab, getTabLabel } from '@/core/navigation/app-tabs';
import { useRole } from '@/core/navigation/role-context';
import { layout } from '@/ui/theme';
import { ComingScreen } from './coming-screen';

interface ComingTabProps {
  tab: AppTab;
  /** Stands above the empty state. */
  children?: ReactNode;
}

/** What a tab shows until its screen exists. */
export function ComingTab({ tab, children }: ComingTabProps) {
  const role = useRole();
  const { bottom } = useSafeAreaInsets();
  // A tab has no way back, and the bottom padding keeps the content clear of the tab bar and the
  // safe area below it.
  return (
    <ComingScreen
      picture={tab === 'message' ? 'message' : 'general'}
      showBack={false}
      style={{ paddingBottom: layout.tabBarHeight + bottom }}
      title={getTabLabel(tab, role)}
    >
      {children}
    </ComingScreen>
  );
}
