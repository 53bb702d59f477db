import { useIsFocused } from 'expo-router';
import { useAppVisible } from './use-app-visible';

/** False while another page covers this one, or the app isn't in front itself. */
export function useInFront(): boolean {
  const isPageInFront = useIsFocused();
  const isAppVisible = useAppVisible();
  return isPageInFront && isAppVisible;
}
