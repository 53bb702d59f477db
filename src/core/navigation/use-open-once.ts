import { useCallback } from 'react';
import { openPage } from './open-page';
import type { Page } from './route-params';
import { useNavigationGuard } from './use-navigation-guard';

/** Opens pages, and drops the second press of a double press. */
export function useOpenOnce() {
  const guard = useNavigationGuard();
  return useCallback((page: Page) => guard(() => openPage(page)), [guard]);
}
