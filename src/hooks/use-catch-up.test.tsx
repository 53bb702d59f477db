/*
 * Checks when `useRecord` loads again: after a change of its subject, after a load that failed,
 * and when its screen comes back. Two small routes, about posts and orders, stand in a `Stack`, so
 * that screens are covered and uncovered by the router itself. The tests count the calls of the
 * two fetch mocks, and the load at opening is the first of them.
 */
import { act, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { Text } from 'react-native';
import { changesShown, noteChange } from '@/core/changes';
import { setCurrentRole } from '@/core/storage';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { useRecord } from './use-record';

const fetchPost = jest.fn<Promise<string>, []>();
const fetchOrder = jest.fn<Promise<string>, []>();

/**
 * Set at each render of `Post`, so that a test can make a change from outside the component.
 */
let like: (call: Promise<unknown>) => void;

function Post() {
  const { data, change } = useRecord(() => fetchPost(), [], { about: 'posts' });
  like = (call) => change((text) => `${text}赞`, call);
  return <Text>{data}</Text>;
}

function Order() {
  return <Text>{useRecord(() => fetchOrder(), [], { about: 'orders' }).data}</Text>;
}

beforeEach(() => {
  // A reset drops the implementations too, so the answers have to be given anew after it.
  jest.resetAllMocks();
  fetchPost.mockResolvedValue('动态');
  fetchOrder.mockResolvedValue('待接单');
});

const openAt = (path: string) =>
  act(async () =>
    openRoutes(path, {
      './_layout.tsx': Stack,
      './post.tsx': Post,
      './order.tsx': Order,
      './above.tsx': () => null,
    }),
  );

/**
 * Browsers send this event to the other tabs of a site when one of them writes to the storage, so
 * it plays a change made in another tab.
 */
const noteElsewhere = (subject: string) =>
  window.dispatchEvent(new StorageEvent('storage', { key: 'change', newValue: subject }));

test('what shows loads again at each change of its subject, wherever it was made', async () => {
  await openAt('/post');
  await act(async () => noteChange('orders'));
  expect(fetchPost).toHaveBeenCalledTimes(1);

  // Keeps the second load open, so that the changes below fall into its time.
  const finish = holdNextCall(fetchPost);
  let isShown = false;
  act(() => {
    noteChange('posts');
    changesShown().then(() => {
      isShown = true;
    });
  });
  expect(screen.getByText('动态')).toBeTruthy();
  // However many follow meanwhile, one more load is enough.
  act(() => {
    noteChange('posts');
    noteElsewhere('posts');
  });
  expect(fetchPost).toHaveBeenCalledTimes(2);
  // Meant for the third load: the second is under way already and gets its answer from `finish`.
  fetchPost.mockResolvedValueOnce('新动态');
  expect(isShown).toBe(false);
  await act(async () => finish('旧动态'));
  expect(screen.getByText('新动态')).toBeTruthy();
  // One load at opening, one for the first change, and one for both changes that came during it.
  expect(fetchPost).toHaveBeenCalledTimes(3);
  expect(isShown).toBe(true);
});

test('what a record itself is sending shows already', async () => {
  await openAt('/post');
  // The change is noted before the sent promise ends, so it counts as the record's own and brings
  // no load.
  await act(async () => like(Promise.resolve().then(() => noteChange('posts'))));
  expect(screen.getByText('动态赞')).toBeTruthy();
  expect(fetchPost).toHaveBeenCalledTimes(1);
});

test('a load that failed is tried again after a while, or once the network is back', async () => {
  jest.useFakeTimers();
  await openAt('/post');
  fetchPost.mockRejectedValueOnce(new Error());
  await act(async () => noteChange('posts'));
  fetchPost.mockResolvedValue('新动态');
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('新动态')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  // Opening, the failed load and its retry make three. A further minute adds none, as the retry
  // succeeded.
  expect(fetchPost).toHaveBeenCalledTimes(3);

  fetchPost.mockRejectedValueOnce(new Error());
  await act(async () => noteChange('posts'));
  for (let times = 0; times < 2; times += 1) {
    await act(async () => void window.dispatchEvent(new Event('online')));
    // The fourth call failed and the first event brings the fifth, which succeeds, so the second
    // event finds nothing to make up for.
    expect(fetchPost).toHaveBeenCalledTimes(5);
  }
  jest.useRealTimers();
});

test('a screen below those of the other role asks for nothing', async () => {
  await openAt('/order');
  await act(async () => router.push('/above'));
  setCurrentRole('pilot');
  await act(async () => noteChange('orders'));
  expect(fetchOrder).toHaveBeenCalledTimes(1);
  setCurrentRole('user');
  await act(async () => noteChange('orders'));
  // As pilot the change added no call. Back as user, the next one does, though the screen is still
  // covered.
  expect(fetchOrder).toHaveBeenCalledTimes(2);
});

test('a covered screen waits until it comes back, and orders may have changed by then anyway', async () => {
  await openAt('/post');
  await act(async () => router.push('/above'));
  await act(async () => noteChange('posts'));
  expect(fetchPost).toHaveBeenCalledTimes(1);
  await act(async () => router.back());
  expect(fetchPost).toHaveBeenCalledTimes(2);
  await act(async () => router.push('/above'));
  await act(async () => router.back());
  // For posts, coming back costs a load only when a change was noted meanwhile.
  expect(fetchPost).toHaveBeenCalledTimes(2);

  await act(async () => router.push('/order'));
  await act(async () => router.push('/above'));
  fetchOrder.mockResolvedValue('已接单');
  // No change was noted here: orders load again on coming back, and at the window's focus below.
  await act(async () => router.back());
  expect(screen.getByText('已接单')).toBeTruthy();
  fetchOrder.mockResolvedValue('作业中');
  await act(async () => void window.dispatchEvent(new Event('focus')));
  expect(screen.getByText('作业中')).toBeTruthy();

  await act(async () => router.push('/above'));
  fetchOrder.mockClear().mockResolvedValue('已取消');
  await act(async () => noteChange('orders'));
  // Unlike posts, orders load at once even while their screen is covered.
  expect(fetchOrder).toHaveBeenCalledTimes(1);
  // The load on coming back never ends, so the text below can only stem from the one made while
  // covered.
  holdNextCall(fetchOrder);
  await act(async () => router.back());
  expect(screen.getByText('已取消')).toBeTruthy();
  expect(fetchOrder).toHaveBeenCalledTimes(2);
});
