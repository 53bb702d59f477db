/*
 * Gives a tab its placeholder page. The title is looked up by both the tab and the current role,
 * so it follows the role as well as the tab.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type AppTab, getTabLabel } from '@/core/navigation/app-tabs';
import { useRole } from '@/core/navigation/role-context';
import { layout } from '@/ui/theme';
import { ComingScreen } from './coming-screen';

/** What a tab shows until its screen exists. */
export function ComingTab({ tab }: { tab: AppTab }) {
  const role = useRole();
  const { bottom } = useSafeAreaInsets();
  return (
    <ComingScreen
      showBack={false}
      style={{ paddingBottom: layout.tabBarHeight + bottom }}
      title={getTabLabel(tab, role)}
    />
  );
}
