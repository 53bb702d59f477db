import { DOUBLE_PRESS_MS, useNavigationGuard } from '@/core/navigation/use-navigation-guard';

/** The next picture moves under the finger, where a double press would remove it too. */
export const useRemoveOnce = () => useNavigationGuard(DOUBLE_PRESS_MS);
