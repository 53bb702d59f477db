/*
 * Mounts the app's routes in the test renderer and checks that each page draws without an error
 * and that the status bar can be read on what lies beneath it. The route context is built by hand
 * from the files of the folder, and the paths to open come from the same list. Fake timers drive
 * what the screens start, and the root is shared so that the hook after each test can unmount it.
 */
import { readdirSync } from 'node:fs';
import { ExpoRoot, router } from 'expo-router';
import { act } from 'react';
import { NativeModules } from 'react-native';
import { createRoot, type Root, type TestInstance } from 'test-renderer';
import { endSplash } from '@/core/splash';
import { APP_ROLES, getRoleStorage, setPrivacyConsented } from '@/core/storage';
import { limitTextGrowth } from '@/platform/app-start/limit-text-growth';
import { previewImages } from '@/ui/image-preview';
import { hasDarkTop } from './top-ground';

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

/**
 * Files whose names begin with `_` or `+` are left out. The pattern then strips the leading dot,
 * folders in parentheses and the ending together with a last `index`: `./(tabs)/user/index.tsx`
 * becomes `/user`, and `./index.tsx` becomes an empty text, for which `open` takes `/`.
 */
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
/**
 * Takes both what goes to `console.error` and what an error boundary catches, so a screen that
 * fails behind a boundary is noticed as well.
 */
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

async function open(path: string) {
  root = createRoot({ onCaughtError: errors, textComponentTypes: ['Text'] });
  await act(async () => root.render(<ExpoRoot context={routes} location={path || '/'} />));
  await act(() => jest.advanceTimersByTimeAsync(1000));
}

async function go(step: () => void) {
  await act(async () => step());
  await act(() => jest.advanceTimersByTimeAsync(100));
}

/** How the system was last told to draw time, signal and battery. */
const readBarStyle = () => NativeModules.StatusBarManager.setStyle.mock.lastCall?.[0];

test('the status bar goes by what is in front', async () => {
  // Nothing has ended the splash yet, and its skip button shows. The later tests end it, so this
  // one has to come first.
  await open('/profile/settings');
  expect(readText(root.container)).toContain('跳过');
  expect(readBarStyle()).toBe('light-content');

  // The hook unmounts just the last root, so the first one has to go here.
  await act(async () => root.unmount());
  endSplash();
  await open('/user');
  expect(readBarStyle()).toBe('light-content');
  await go(() => router.push('/profile/settings'));
  expect(readBarStyle()).toBe('dark-content');
  await go(() => router.back());
  expect(readBarStyle()).toBe('light-content');
  await go(() => router.push('/profile/settings'));
  await go(() => previewImages(['banners/lifting.svg']));
  expect(readText(root.container)).toContain('双击或双指缩放');
  expect(readBarStyle()).toBe('light-content');
});

test.each(PATHS)('%s draws without a server, and its status bar can be read', async (path) => {
  endSplash();
  await open(path);
  expect(errors).not.toHaveBeenCalled();
  expect(readText(root.container)).not.toMatch(FAILED);
  expect(readBarStyle()).toBe(hasDarkTop(root.container) ? 'light-content' : 'dark-content');
});

const readText = (node: TestInstance | string): string =>
  typeof node === 'string' ? node : node.children.map(readText).join(' ');
