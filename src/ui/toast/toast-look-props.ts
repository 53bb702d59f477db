/*
 * Narrows a toast message to the two texts a look draws.
 */
import type { ToastMessage } from '@/core/toast';

export type ToastLookProps = Pick<ToastMessage, 'title' | 'message'>;
