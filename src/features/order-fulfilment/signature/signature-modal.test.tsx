/*
 * Drives the signature modal from opening to upload, with the upload and the drawing pad replaced.
 * The fake pad draws nothing: it keeps its latest props, through which a test reports strokes, and
 * hands out a handle whose answers the test sets. openModal and draw bring the modal to the point
 * where a signature can be confirmed. The tests then vary what the pad and the upload answer, and
 * when.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef, type RefObject } from 'react';
import type { DrawingPad, DrawingPadHandle } from '@/platform/drawing-pad';
import { uploadImages } from '@/services/uploads';
import { holdNextCall } from '@/test/hold-next-call';
import { SafeArea } from '@/test/safe-area';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { FeedbackProvider } from '@/ui/toast';
import { SignatureModal } from './signature-modal';

const IMAGE = 'data:image/png;base64,iVBORw0KGgo=';
const mockRead = jest.fn<Promise<string>, []>();
const mockClear = jest.fn();
/**
 * The props of the last render. Jest moves its mock calls above the imports and lets their
 * factories use outer variables only if the names start with "mock".
 */
let mockPad: Parameters<typeof DrawingPad>[0];

jest.mock('@/services/uploads', () => ({ uploadImages: jest.fn() }));
jest.mock('@/hooks/use-close-with-page', () => ({ useCloseWithPage() {} }));
jest.mock('@/platform/drawing-pad', () => ({
  DrawingPad(props: typeof mockPad) {
    mockPad = props;
    // Fills the ref while rendering, as the modal needs a handle to read from and to clear once
    // the pad is there.
    (props.ref as RefObject<Partial<DrawingPadHandle>>).current = {
      read: mockRead,
      clear: mockClear,
    };
    return null;
  },
}));

const upload = jest.mocked(uploadImages);
// Asking whether each of the contract's lines is hidden would take seconds.
const button = (name: string) => screen.getByRole('button', { name, hidden: true });
/**
 * The async act also waits for the promises that a click sets going, so the expectations after it
 * see their outcome.
 */
const press = (name: string) => act(async () => fireEvent.click(button(name)));
const isSigned = () => screen.queryByText('已签署') !== null;

/**
 * Renders the modal and opens it through its ref, as a page would. The initial signature stays as
 * given here for the whole test, whatever is uploaded later.
 */
async function openModal(initialSignature?: string, readOnly = false) {
  const modal = createRef<SmartModalHandle>();
  const onUploaded = jest.fn();
  render(
    <FeedbackProvider>
      <SignatureModal {...{ initialSignature, onUploaded, readOnly }} ref={modal} />
    </FeedbackProvider>,
    { wrapper: SafeArea },
  );
  const open = () => act(async () => modal.current?.open());
  await open();
  return { open, close: () => act(async () => modal.current?.close()), onUploaded };
}

/**
 * Goes from the contract to the pad by whichever button is shown. Confirming must be impossible
 * before the first stroke, which onBegin then reports.
 */
async function draw() {
  await press(isSigned() ? '重新签署' : '签署合同');
  expect(button('确认签名').getAttribute('aria-disabled')).toBe('true');
  act(() => mockPad.onBegin());
}

beforeEach(() => {
  mockRead.mockResolvedValue(IMAGE);
  // The reset drops earlier calls and answers left in the queue, so each test starts with an
  // upload that succeeds.
  upload.mockReset().mockResolvedValue([{ url: 'uploads/1.png', key: 'uploads/1.png' }]);
});

// One test below switches to fake timers, which would hold up the others if they stayed.
afterEach(() => jest.useRealTimers());

test('a signature is uploaded, shown and told, and the next opening starts from what is kept', async () => {
  const { open, close, onUploaded } = await openModal();
  await draw();
  await press('确认签名');
  expect(upload.mock.calls).toEqual([
    [
      [{ uri: IMAGE, fileName: 'signature.png', mimeType: 'image/png' }],
      'cos',
      { showLoading: false },
    ],
  ]);
  expect(onUploaded.mock.calls).toEqual([['uploads/1.png']]);
  expect(isSigned()).toBe(true);
  expect(screen.getByRole('img', { name: '甲方签名' })).toBeTruthy();

  // The initial signature was never updated with the uploaded key, so the second opening goes back
  // to an unsigned contract. Keeping the key is up to whoever gets onUploaded.
  await close();
  await open();
  expect(isSigned()).toBe(false);
});

// Reading the pad and uploading are separate steps, and either may fail. Each failure holds for
// one call only, so the second press on the same drawing succeeds.
test.each([
  ['the storage refuses', () => upload.mockRejectedValueOnce(new Error('403'))],
  ['the pad gives no answer', () => mockRead.mockRejectedValueOnce(new Error('late'))],
])('when %s, the open modal says so and the drawing can be sent again', async (_name, fail) => {
  const { onUploaded } = await openModal('uploads/0.png');
  await draw();
  fail();
  await press('确认签名');
  // Looked for within the dialog, since the message has to show in the open modal itself.
  expect(screen.getByRole('dialog').textContent).toContain('签名上传失败，请重试');
  expect(onUploaded).not.toHaveBeenCalled();
  await press('确认签名');
  expect(onUploaded).toHaveBeenCalledTimes(1);
});

test('a drawing without strokes is not sent, and leaving keeps the signature before', async () => {
  const { onUploaded } = await openModal('uploads/0.png');
  await draw();
  // A stroke was reported, so the button is enabled, yet the pad has no image to give. The hint
  // must then come back and nothing be sent.
  mockRead.mockResolvedValueOnce('');
  await press('确认签名');
  expect(screen.getByText('请在空白区域手写签名')).toBeTruthy();
  expect(upload).not.toHaveBeenCalled();
  await press('关闭');
  expect(isSigned()).toBe(true);
  expect(onUploaded).not.toHaveBeenCalled();
});

test('what a double press on the button before has drawn is wiped away', async () => {
  // Clearing reports back through onClear, by which the modal learns that no strokes are left.
  mockClear.mockImplementationOnce(() => mockPad.onClear());
  await openModal();
  // Must come before draw, so that the timer set on the way to the pad is a fake one. Moving on by
  // 350 ms lets the wiping happen, and the stroke reported by draw no longer counts: confirming is
  // disabled again.
  jest.useFakeTimers();
  await draw();
  act(() => jest.advanceTimersByTime(350));
  expect(button('确认签名').getAttribute('aria-disabled')).toBe('true');
});

test('an upload that ends after the modal was left still counts', async () => {
  const { open, close, onUploaded } = await openModal();
  // Keeps the upload open while the modal is closed and opened again. Its late answer must still
  // be told once and show in the new opening, or a stored signature would be lost to the page.
  const finish = holdNextCall(upload);
  await draw();
  await press('确认签名');
  await close();
  await open();
  await act(async () => finish([{ url: 'uploads/2.png' }]));
  expect(onUploaded.mock.calls).toEqual([['uploads/2.png']]);
  expect(isSigned()).toBe(true);
});

test('who may only read gets no way to sign', async () => {
  await openModal('uploads/0.png', true);
  expect(screen.getByRole('heading', { name: '合同详情' })).toBeTruthy();
  // Compares the whole list of buttons, so any further one, for signing or otherwise, makes this
  // fail.
  expect(screen.getAllByRole('button')).toEqual([button('返回')]);
});
