import { getAppWidth } from '@/platform/app-frame';

const TITLE = '收银台';

/**
 * Shows a page of the payment service in a frame over the whole app: the browser would block a new
 * window this long after the press. A dialog of the browser's own lies above every modal, holds the
 * focus and gives it back.
 */
export function openPaymentWindow(url: string) {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('aria-label', TITLE);
  Object.assign(dialog.style, DIALOG_STYLE, { maxWidth: `${getAppWidth()}px` });

  const closeButton = document.createElement('button');
  closeButton.textContent = '关闭';
  Object.assign(closeButton.style, BUTTON_STYLE);

  const frame = document.createElement('iframe');
  frame.src = url;
  frame.title = TITLE;
  Object.assign(frame.style, FRAME_STYLE);

  dialog.append(closeButton, frame);
  document.body.append(dialog);
  dialog.showModal();
  // Escape would reach the modal below as well.
  dialog.addEventListener('keydown', (event) => event.stopPropagation());
  return {
    /** Completes when the person closes it. */
    left: new Promise<void>((resolve) => {
      closeButton.addEventListener('click', () => resolve());
      dialog.addEventListener('cancel', () => resolve());
    }),
    close() {
      dialog.close();
      dialog.remove();
    },
  };
}

const DIALOG_STYLE = {
  boxSizing: 'border-box',
  display: 'flex',
  flexDirection: 'column',
  width: '100%',
  height: '100%',
  maxHeight: '100%',
  padding: 'env(safe-area-inset-top) 0 0',
  border: '0',
  background: '#F5F5F3',
};

const BUTTON_STYLE = {
  alignSelf: 'flex-start',
  minHeight: '44px',
  padding: '0 16px',
  border: '0',
  background: 'none',
  color: '#1C1D20',
  font: '16px sans-serif',
};

const FRAME_STYLE = { flex: '1', border: '0' };
