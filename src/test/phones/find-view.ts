import type { TestInstance } from 'test-renderer';

/** The first one below this view, or itself, whose props fit. */
export function findView(
  view: TestInstance,
  fits: (props: TestInstance['props']) => boolean,
): TestInstance | undefined {
  if (fits(view.props)) return view;
  for (const child of view.children) {
    const found = typeof child === 'string' ? undefined : findView(child, fits);
    if (found) return found;
  }
}
