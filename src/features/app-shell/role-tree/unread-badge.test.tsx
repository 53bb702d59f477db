/*
 * Checks the badge's text at its limits: empty at 0, plain up to 99, capped from 100.
 */
import { render } from '@testing-library/react';
import { UnreadBadge } from './unread-badge';

test.each([
  [0, ''],
  [5, '5'],
  [99, '99'],
  [100, '99+'],
])('%d unread messages show as "%s"', (count, text) => {
  expect(render(<UnreadBadge count={count} />).container.textContent).toBe(text);
});
