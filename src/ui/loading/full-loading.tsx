/*
 * Covers the whole screen with a loading veil inside a modal window while `visible` is true, and
 * draws nothing otherwise.
 */
import { DEFAULT_LOADING_TEXT, type LoadingVariant } from '@/core/loading';
import { ModalWindow } from '@/ui/dialog/modal-window';
import { LoadingVeil } from './loading-veil';

interface FullLoadingProps {
  visible: boolean;
  variant?: LoadingVariant;
  loadingText?: string;
}

export function FullLoading({
  visible,
  variant,
  loadingText = DEFAULT_LOADING_TEXT,
}: FullLoadingProps) {
  if (!visible) return null;
  return (
    <ModalWindow fade label={loadingText} onRequestClose={ignoreBack}>
      <LoadingVeil loadingText={loadingText} variant={variant} />
    </ModalWindow>
  );
}

/**
 * A back press must not close the window, as only `visible` decides that.
 */
function ignoreBack() {}
