/*
 * Sends toasts through the public functions to mock hosts and checks what arrives. The slot for
 * the host belongs to the module and outlives a test, so each test empties it at its end.
 */
import {
  registerToastHandler,
  type ToastMessage,
  ToastVariant,
  toast,
  unregisterToastHandler,
} from '@/core/toast';

const Default = ToastVariant.Default;
const Accent = ToastVariant.Accent;

// The duration of 0 must survive, since only a missing one is replaced by 2500. The same goes for
// the empty message.
test.each<[string, () => void, ToastMessage]>([
  ['error', () => toast.error('失败'), { title: '失败', variant: Default, duration: 2500 }],
  [
    'info for no time',
    () => toast.info('好', undefined, { duration: 0 }),
    { title: '好', variant: Default, duration: 0 },
  ],
  [
    'success with an accent',
    () => toast.success('好', '', { variant: Accent }),
    { title: '好', message: '', variant: Accent, duration: 2500 },
  ],
  [
    'show with a second line',
    () => toast.show('好', { message: '第二行', duration: 10 }),
    { title: '好', message: '第二行', variant: Default, duration: 10 },
  ],
])('%s reaches the host', (_name, send, expected) => {
  const host = jest.fn();
  registerToastHandler(host);
  send();
  // toEqual passes over undefined fields, so a message sent as undefined matches a row that names
  // none.
  expect(host.mock.calls).toEqual([[expected]]);
  unregisterToastHandler();
});

test('only the last registered host hears toasts, and nobody when the slot is empty', () => {
  const first = jest.fn();
  const second = jest.fn();
  // Sent before a host exists, so neither host may receive it later.
  toast.show('too early');
  registerToastHandler(first);
  // Takes the slot over without an unregister in between; the first host hears nothing from then
  // on.
  registerToastHandler(second);
  toast.show('heard');
  unregisterToastHandler();
  toast.show('too late');
  expect(first).not.toHaveBeenCalled();
  expect(second.mock.calls).toEqual([[expect.objectContaining({ title: 'heard' })]]);
});
