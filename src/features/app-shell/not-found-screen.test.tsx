/*
 * Pushes paths into a router that knows only the index and the not-found screen, and checks which
 * page each of them gets.
 */
import { act, screen } from '@testing-library/react';
import { router } from 'expo-router';
import { openRoutes } from '@/test/open-routes';
import { NotFoundScreen } from './not-found-screen';

test.each([
  ['/profile/settings?tab=1', '设置', '暂未开放'],
  ['/profile/intro?id=8', '飞手主页', '暂未开放'],
  ['/news/42', '', '暂未开放'],
  ['/news/42/43', '页面不存在', '返回首页'],
  ['/profile/online-service', '页面不存在', '返回首页'],
  ['/mall', '页面不存在', '返回首页'],
  ['/mall/brand-list', '页面不存在', '返回首页'],
])('%s reads "%s"', (path, title, text) => {
  openRoutes('/', { './index.tsx': () => null, './+not-found.tsx': NotFoundScreen });
  act(() => router.push(path));
  // A page without a heading counts as one with an empty title.
  expect(screen.queryByRole('heading')?.textContent ?? '').toBe(title);
  expect(screen.getByText(text)).toBeTruthy();
});
