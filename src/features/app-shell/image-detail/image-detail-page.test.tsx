/*
 * Opens the image detail page through its route with different queries and reads from the mocked
 * preview which addresses it understood. This covers the decoding, the splitting and the order of
 * the images in one go.
 */
import { fireEvent, screen } from '@testing-library/react';
import { openRoutes } from '@/test/open-routes';
import { previewImages } from '@/ui/image-preview';
import { ImageDetailPage } from './image-detail-page';

jest.mock('@/ui/image-preview', () => ({ previewImages: jest.fn() }));

const HOST = 'https://a.test/';

// An encoded semicolon in url stays part of the address, since only urls is split. A stray percent
// sign must not break the page, and of a doubled parameter the first counts.
test.each([
  ['several with gaps', '?urls=;https://a.test/1.png;;https://a.test/2.png;', ['1.png', '2.png']],
  ['one', '?url=https://a.test/1.png%3Fx%3D1%3B2&title=%', ['1.png?x=1;2']],
  ['one that is badly encoded', '?url=https://a.test/100%', ['100%']],
  ['a doubled parameter', '?url=https://a.test/1&url=https://a.test/2', ['1']],
  [
    'encoded twice',
    '?urls=https%253A%252F%252Fa.test%252F1%253Bhttps%253A%252F%252Fa.test%252F2',
    ['1', '2'],
  ],
])('%s: the last image opens in the preview of all', (_name, query, images) => {
  openRoutes(`/image-detail${query}`, { './image-detail.tsx': ImageDetailPage });
  const buttons = screen.getAllByRole('button', { name: /^查看第/ });
  // Pressing the last image shows that the index counts the cleaned list, without the gaps.
  fireEvent.click(buttons[buttons.length - 1]);
  const addresses = images.map((name) => HOST + name);
  expect(previewImages).toHaveBeenLastCalledWith(addresses, images.length - 1);
});

test('without an address the page says so', () => {
  openRoutes('/image-detail?urls=;;', { './image-detail.tsx': ImageDetailPage });
  expect(screen.getByText('图片链接无效')).toBeTruthy();
});
