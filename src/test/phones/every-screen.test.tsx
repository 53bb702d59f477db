import { readdirSync } from 'node:fs';
import { ExpoRoot } from 'expo-router';
import { act } from 'react';
import { createRoot, type Root, type TestInstance } from 'test-renderer';
import { APP_ROLES, getRoleStorage, setPrivacyConsented } from '@/core/storage';
import { limitTextGrowth } from '@/platform/app-start/limit-text-growth';

const FOLDER = `${process.cwd()}/src/routes`;
const FILES = readdirSync(FOLDER, { recursive: true, encoding: 'utf8' })
  .filter((name) => /\.tsx?$/.test(name))
  .map((name) => `./${name}`);

/** What the bundler makes of the folder. */
const routes = Object.assign((file: string) => require(`${FOLDER}/${file}`), {
  keys: () => FILES,
  resolve: (file: string) => file,
  id: 'routes',
});

const PATHS = FILES.filter((file) => !/\/[_+][^/]*$/.test(file)).map((file) =>
  file.replace(/^\.|\/\([^)]+\)|(\/index)?\.tsx?$/g, ''),
);

// Not within a test: where nothing has been translated yet, it takes longer than a test may.
const AREAS = `${process.cwd()}/src/features/app-shell/lazy-screens/areas`;
for (const name of readdirSync(AREAS)) require(`${AREAS}/${name}`);

const FAILED = /应用遇到了意外错误|页面加载失败/;

// As the start does.
limitTextGrowth();

let root: Root;
const errors = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(errors);
  for (const level of ['log', 'info', 'warn'] as const)
    jest.spyOn(console, level).mockReturnValue();
  errors.mockClear();

  setPrivacyConsented();
  for (const role of APP_ROLES) getRoleStorage(role).setSession({ token: 'token' });
});

afterEach(() => act(async () => root.unmount()));

test.each(PATHS)('%s draws without a server', async (path) => {
  root = createRoot({ onCaughtError: errors, textComponentTypes: ['Text'] });
  await act(async () => root.render(<ExpoRoot context={routes} location={path || '/'} />));
  await act(() => jest.advanceTimersByTimeAsync(1000));

  expect(errors).not.toHaveBeenCalled();
  expect(readText(root.container)).not.toMatch(FAILED);
});

const readText = (node: TestInstance | string): string =>
  typeof node === 'string' ? node : node.children.map(readText).join(' ');
