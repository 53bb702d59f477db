import type { StyleProp, ViewStyle } from 'react-native';
import { BarPage } from './bar-page';
import { ComingNotice } from './coming-notice';

interface ComingScreenProps {
  title?: string;
  showBack?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What a path shows until its screen exists. */
export function ComingScreen(bar: ComingScreenProps) {
  return (
    <BarPage {...bar}>
      <ComingNotice />
    </BarPage>
  );
}
