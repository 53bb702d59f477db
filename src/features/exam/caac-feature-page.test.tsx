import { act, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { openRoutes } from '@/test/open-routes';
import { CaacFeaturePage } from './caac-feature-page';

test.each([
  ['voice-packs', '语音包', '暂未开放'],
  ['toString', 'CAAC考试', '暂未找到该学习功能'],
])('the feature "%s" opens "%s"', (feature, title, text) => {
  openRoutes('/', {
    './_layout.tsx': Stack,
    './index.tsx': () => null,
    './caac/[feature].tsx': CaacFeaturePage,
  });
  act(() => router.push(`/caac/${feature}`));
  expect(screen.getByRole('heading', { name: title })).toBeTruthy();
  expect(screen.getByText(text)).toBeTruthy();
});
