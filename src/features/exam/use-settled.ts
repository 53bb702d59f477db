import { DOUBLE_PRESS_MS } from '@/core/navigation/use-navigation-guard';
import { useLasting } from './use-lasting';

/** Whether something has stood there for a moment: the second half of a double press isn't for it. */
export const useSettled = (isThere = true) => useLasting(isThere, DOUBLE_PRESS_MS);
