import { render, screen } from '@testing-library/react';
import { press } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { previewImages } from '@/ui/image-preview';
import { ProductImageCarousel } from './product-image-carousel';

jest.mock('@/ui/image-preview', () => ({ previewImages: jest.fn() }));

const [A, B, C] = ['a', 'b', 'c'].map((name) => `https://a.test/${name}.svg`);

test.each([
  [{ carouselImages: [A, '', B, A, C], mainImage: B }, [A, B, C], '1/3'],
  [{ carouselImages: [], mainImage: C }, [C], null],
  [{}, [], null],
])('of %j each picture shows once, and opens among the others', async (given, shown, counter) => {
  render(<ProductImageCarousel {...given} showBackButton={false} />, { wrapper: SafeArea });
  expect(screen.queryAllByRole('button')).toHaveLength(shown.length);
  expect(screen.queryByText(/^\d\/\d$/)?.textContent ?? null).toBe(counter);
  expect(screen.queryByText('暂无商品图片') === null).toBe(shown.length > 0);
  if (shown.length === 0) return;
  await press('预览商品图片', 'button', shown.length - 1);
  expect(previewImages).toHaveBeenLastCalledWith(shown, shown.length - 1);
});
