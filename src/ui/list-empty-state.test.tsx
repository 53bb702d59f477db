/*
 * Checks which text wins when loading, error and empty state compete, and how the retry button
 * calls back.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { ListEmptyState } from './list-empty-state';

test.each<[string, ComponentProps<typeof ListEmptyState>, string]>([
  [
    'loading before an error',
    { loading: true, error: '网络错误', onRetry: undefined },
    '加载中...',
  ],
  ['nothing there', {}, '暂无数据'],
  [
    'an empty error as nothing there',
    { error: '', onRetry: undefined, emptyText: '暂无订单' },
    '暂无订单',
  ],
  ['an error without retry', { error: '网络错误', onRetry: undefined }, '网络错误'],
])('shows %s', (_name, props, text) => {
  // Comparing the whole text also proves that no retry label appears in these cases.
  const { container } = render(<ListEmptyState {...props} />);
  expect(container.textContent).toBe(text);
});

test('an error offers a retry, which gets no press event as its argument', () => {
  const onRetry = jest.fn();
  render(<ListEmptyState error="网络错误" onRetry={onRetry} />);
  fireEvent.click(screen.getByRole('button', { name: '重试' }));
  // One call with an empty argument list; a passed event would stand in the inner array.
  expect(onRetry.mock.calls).toEqual([[]]);
});
