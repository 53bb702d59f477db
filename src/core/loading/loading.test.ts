/*
 * Checks the loading store and its request hooks through their public module. The store is shared
 * by all tests here, so each one has to end with no open entries; the hook below sees to that even
 * when a test fails halfway.
 */
import { loading, onRequestLoadingEnd, onRequestLoadingStart } from '@/core/loading';

const idle = { activeCount: 0, loadingText: '加载中...', variant: 'white', visible: false };

afterEach(() => loading.dismissAll());

test('the newest open entry is shown, then the older one again', () => {
  const first = loading.start({ loadingText: '提交中...', variant: 'dark' });
  const second = loading.start();
  expect(loading.getSnapshot()).toEqual({ ...idle, activeCount: 2, visible: true });
  loading.finish(second);
  expect(loading.getSnapshot()).toEqual({
    activeCount: 1,
    loadingText: '提交中...',
    variant: 'dark',
    visible: true,
  });
  first.close();
  expect(loading.getSnapshot()).toEqual(idle);
});

test('only real changes are published, each with one new record', () => {
  const listener = jest.fn();
  const unsubscribe = loading.subscribe(listener);
  const handle = loading.start();
  const snapshot = loading.getSnapshot();
  // The same object, not just an equal one: React's external stores compare by identity, and a new
  // object for each read would look like an endless change.
  expect(loading.getSnapshot()).toBe(snapshot);
  handle.close();
  handle.close();
  loading.dismissAll();
  // One call for the start and one for the first close. The second close and the dismissal find
  // nothing to remove.
  expect(listener).toHaveBeenCalledTimes(2);
  expect(loading.getSnapshot()).not.toBe(snapshot);

  loading.start();
  loading.dismissAll();
  expect(loading.start().id).not.toBe(handle.id);
  unsubscribe();
  loading.dismissAll();
  // Start, dismissal and start again make 3, 4 and 5; the last dismissal comes after the listener
  // has left.
  expect(listener).toHaveBeenCalledTimes(5);
});

test('a task closes its entry when it succeeds and when it fails', async () => {
  const failure = new Error('no');
  await expect(loading.run(async () => loading.getSnapshot().visible)).resolves.toBe(true);
  expect(loading.getSnapshot().visible).toBe(false);
  await expect(loading.run(() => Promise.reject(failure))).rejects.toBe(failure);
  expect(loading.getSnapshot().visible).toBe(false);
});

test('a request opens one entry at most, and ends only its own', () => {
  // None of these three opens an entry: the first has no metadata to keep the id in, the second
  // does not ask for the overlay, and the third asks with a text instead of `true`.
  onRequestLoadingStart({ showLoading: true });
  onRequestLoadingStart({ loadingText: '提交中...', metadata: {} });
  onRequestLoadingStart(JSON.parse('{"showLoading":"true","metadata":{}}'));
  expect(loading.getSnapshot()).toEqual(idle);

  const config = { showLoading: true, loadingVariant: 'dark', metadata: {} } as const;
  onRequestLoadingStart(config);
  onRequestLoadingStart(config);
  expect(loading.getSnapshot()).toEqual({
    ...idle,
    activeCount: 1,
    variant: 'dark',
    visible: true,
  });
  onRequestLoadingEnd(config);
  loading.start();
  // The first end removed the id from the metadata, so this one must leave the entry of the plain
  // `start` alone.
  onRequestLoadingEnd(config);
  onRequestLoadingEnd(undefined);
  expect(loading.getSnapshot().activeCount).toBe(1);
});
