/*
 * Opens previews through `previewImages` and tells by the hint text whether one is showing. Calls
 * that should change a mounted sheet are wrapped in `act`, so it has rendered before the next
 * check.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { router, Slot } from 'expo-router';
import { openRoutes } from '@/test/open-routes';
import { SafeArea } from '@/test/safe-area';
import { previewImages } from '@/ui/image-preview';
import { ImagePreviewSheet } from './image-preview-sheet';

const SET = ['https://a.test/1.png', 'https://a.test/2.png', 'https://a.test/3.png'];

const findHint = () => screen.queryByText('双击或双指缩放 · 长按保存');

function renderSheet() {
  render(
    <SafeArea>
      <ImagePreviewSheet />
    </SafeArea>,
  );
}

// The index loses its fraction and is then held to the set: 1.9 becomes 1, the second picture, and
// 7 becomes 2, the last. `NaN` falls back to the first.
test.each([
  [undefined, '1 / 3'],
  [7, '3 / 3'],
  [-2, '1 / 3'],
  [1.9, '2 / 3'],
  [Number.NaN, '1 / 3'],
])('a set opened at %p shows %s until it is closed', (index, counter) => {
  renderSheet();
  act(() => previewImages(SET, index));
  expect(screen.getByText(counter)).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: '关闭图片预览' }));
  expect(findHint()).toBeNull();
});

test('nothing opens without pictures or before the sheet is there, and one picture has no counter', () => {
  // No sheet is mounted yet, and the call is not kept for later: the first check below would find
  // the hint otherwise.
  previewImages(SET);
  renderSheet();
  act(() => previewImages([]));
  expect(findHint()).toBeNull();

  act(() => previewImages(['https://a.test/1.png']));
  expect(findHint()).toBeTruthy();
  expect(screen.queryByText(/ \/ /)).toBeNull();
});

test('the newest sheet alone draws the preview, and leaves it to the others when it goes', () => {
  renderSheet();
  // This sheet registers after the first one and so gets the next call. A single counter proves
  // that the first stayed empty.
  const { unmount } = render(<ImagePreviewSheet />, { wrapper: SafeArea });
  act(() => previewImages(SET));
  expect(screen.getAllByText('1 / 3')).toHaveLength(1);
  unmount();
  // The open preview goes with its sheet and does not move to the other, which only gets the call
  // after it.
  expect(findHint()).toBeNull();
  act(() => previewImages(SET));
  expect(findHint()).toBeTruthy();
});

test('the preview never covers a page that opens after it', () => {
  // The sheet stands beside the `Slot` in the layout and stays mounted when the route changes, so
  // it has to close the preview itself.
  openRoutes('/', {
    './_layout.tsx': () => (
      <>
        <Slot />
        <ImagePreviewSheet />
      </>
    ),
    './index.tsx': () => null,
    './other.tsx': () => null,
  });
  act(() => previewImages(SET));
  expect(findHint()).toBeTruthy();
  act(() => router.navigate('/other'));
  expect(findHint()).toBeNull();
});
