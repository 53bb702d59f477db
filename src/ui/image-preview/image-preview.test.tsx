import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeArea } from '@/test/safe-area';
import { ImagePreviewSheet, previewImages } from '@/ui/image-preview';

const SET = ['https://a.test/1.png', 'https://a.test/2.png', 'https://a.test/3.png'];

test.each([
  [undefined, '1 / 3'],
  [7, '3 / 3'],
  [-2, '1 / 3'],
  [1.9, '2 / 3'],
  [Number.NaN, '1 / 3'],
])('a set opened at %p shows %s until it is closed', (index, counter) => {
  render(
    <SafeArea>
      <ImagePreviewSheet />
    </SafeArea>,
  );
  act(() => previewImages(SET, index));
  expect(screen.getByText(counter)).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: '关闭图片预览' }));
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('nothing opens without pictures or before the sheet is there, and one picture has no counter', () => {
  previewImages(SET);
  render(
    <SafeArea>
      <ImagePreviewSheet />
    </SafeArea>,
  );
  act(() => previewImages([]));
  expect(screen.queryByRole('dialog')).toBeNull();

  act(() => previewImages(['https://a.test/1.png']));
  expect(screen.getByText('双击或双指缩放 · 长按保存')).toBeTruthy();
  expect(screen.queryByText(/ \/ /)).toBeNull();
  fireEvent.keyUp(document, { key: 'Escape' });
  expect(screen.queryByRole('dialog')).toBeNull();
});
