import { act, render } from '@testing-library/react';
import { ExpoRoot } from 'expo-router';
import type { ComponentType } from 'react';
import { AlertHost } from '@/platform/alert';

// Navigators measure their frame with it; jsdom has none.
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

/** Opens an app whose route files, named as below `src/routes`, hold these components. */
export function openRoutes(location: string, files: Record<string, ComponentType>) {
  const context = Object.assign((file: string) => ({ default: files[file] }), {
    keys: () => Object.keys(files),
    resolve: (file: string) => file,
    id: 'test',
  });
  render(<ExpoRoot context={context} location={location} />);
}

/** Opens a page, with the alerts that it shows. */
export async function openPageWithAlerts(location: string, Page: ComponentType) {
  const Screen = () => (
    <>
      <Page />
      <AlertHost />
    </>
  );
  const [path] = location.split('?');
  await act(async () => openRoutes(location, { [`.${path}.tsx`]: Screen }));
}
