/*
 * Checks answers that come late: a post changed while its first fetch is still running, and a
 * homepage that arrives after the reader has left. Both tests hold a request open and finish it by
 * hand, which fixes the order of events.
 */
import { act, renderHook, screen } from '@testing-library/react';
import { router } from 'expo-router';
import { Text } from 'react-native';
import { fetchPilotPublicHomepage } from '@/services/api/pilot-homepage';
import { fetchPostDetail, type PublishPost } from '@/services/api/publish';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { pressText } from '@/test/press';
import { useAuthorHomepage } from './use-author-homepage';
import { usePost } from './use-post';

jest.mock('@/services/api/pilot-homepage');
jest.mock('@/services/api/publish');

/**
 * The hook asks its screen whether it is in front, so it has to run inside a real route.
 */
function Post() {
  const { open } = useAuthorHomepage();
  return <Text onPress={() => open('9')}>作者</Text>;
}

test('a comment sent before the post is there makes nobody wait for another answer', async () => {
  const finish = holdNextCall(jest.mocked(fetchPostDetail));
  const { result } = renderHook(() => usePost('7', 'me'));
  // Has to be set before the change, which starts a second fetch; the first has been running since
  // the hook was rendered.
  const finishSecond = holdNextCall(jest.mocked(fetchPostDetail));
  act(() => result.current.change((post) => ({ ...post, commentCount: 4 })));

  await act(async () => finish({ title: '起飞', commentCount: 3 } as PublishPost));
  // The first answer ends the loading and is shown, though the second is still open. The later one
  // then replaces it, 3 becoming 4.
  expect(result.current).toMatchObject({ loading: false, data: { commentCount: 3 } });
  await act(async () => finishSecond({ title: '起飞', commentCount: 4 } as PublishPost));
  expect(result.current.data).toMatchObject({ commentCount: 4 });
});

test("an author's homepage that comes late opens only where it was asked for", async () => {
  await act(async () =>
    openRoutes('/', {
      './index.tsx': () => <Text onPress={() => router.push('/post')}>动态</Text>,
      './post.tsx': Post,
      './profile/intro.tsx': () => <Text>主页</Text>,
    }),
  );
  const homepage = { userId: '9' } as Awaited<ReturnType<typeof fetchPilotPublicHomepage>>;
  // Asks for the homepage, lets something happen while the request is open, and only then lets the
  // answer in.
  const openHomepage = async (meanwhile: () => void) => {
    await act(async () => router.push('/post'));
    const finish = holdNextCall(jest.mocked(fetchPilotPublicHomepage));
    await pressText('作者');
    await act(async () => meanwhile());
    await act(async () => finish(homepage));
  };

  await openHomepage(() => router.back());
  expect(screen.queryByText('主页')).toBeNull();
  // The same steps without leaving do open it, which proves that going back made the difference
  // above.
  await openHomepage(() => {});
  expect(screen.queryByText('主页')).not.toBeNull();
});
