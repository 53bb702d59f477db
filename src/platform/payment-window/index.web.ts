import { getAppWidth } from '@/platform/app-frame';
import { takeBackPress } from '@/platform/back-press';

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

  // Shows through the frame until its page comes.
  const note = document.createElement('p');
  note.textContent = `正在打开${TITLE}…`;
  note.ariaHidden = 'true';
  Object.assign(note.style, NOTE_STYLE);

  dialog.append(closeButton, note, frame);
  document.body.append(dialog);
  dialog.showModal();
  let releaseBack = () => {};
  function close() {
    releaseBack();
    dialog.close();
    dialog.remove();
  }
  return {
    /** Completes when the person closes it. */
    left: new Promise<void>((resolve) => {
      closeButton.addEventListener('click', () => resolve());
      dialog.addEventListener('cancel', () => resolve());
      // Escape would reach the modal below as well, and on its way up the one that comes next.
      dialog.addEventListener('keydown', (event) => {
        event.stopPropagation();
        if (event.key === 'Escape') event.preventDefault();
      });
      dialog.addEventListener('keyup', (event) => {
        event.stopPropagation();
        if (event.key === 'Escape') resolve();
      });
      releaseBack = takeBackPress(resolve);
    }).then(close),
    close,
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

const NOTE_STYLE = {
  position: 'absolute',
  top: '40%',
  width: '100%',
  color: '#5F636A',
  font: '15px sans-serif',
  textAlign: 'center',
};

const FRAME_STYLE = { position: 'relative', flex: '1', border: '0' };
