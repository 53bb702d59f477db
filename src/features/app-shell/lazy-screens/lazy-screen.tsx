import { useSegments } from 'expo-router';
import { useEffect, useState } from 'react';
import { useContentKey } from '@/core/navigation/use-content-key';
import { overTheAir } from '@/platform/over-the-air';
import { ListEmptyState } from '@/ui/list-empty-state';
import { BarPage } from '@/ui/page-frame/bar-page';
import { type Area, getLoadedArea, loadArea, type ScreenName } from './load-area';

interface LazyScreenProps {
  area: Area;
  name: string;
}

/** For a route file: the screen of that name in the area's list. */
export const lazyScreen =
  <A extends Area>(area: A, name: ScreenName<A>) =>
  () => <LazyScreen area={area} name={name} />;

function LazyScreen({ area, name }: LazyScreenProps) {
  const [screens, setScreens] = useState(() => getLoadedArea(area));
  const contentKey = useContentKey();
  if (!screens) return <ScreenOnItsWay load={() => loadArea(area).then(setScreens)} />;
  const Screen = screens[name];
  return <Screen key={contentKey} />;
}

function ScreenOnItsWay({ load }: { load: () => Promise<void> }) {
  const [failed, setFailed] = useState(false);
  const isTab = useSegments().some((segment) => segment === '(tabs)');

  // biome-ignore lint/correctness/useExhaustiveDependencies: the first attempt; others need a press.
  useEffect(() => {
    load().catch(() => setFailed(true));
  }, []);

  async function retry() {
    setFailed(false);
    try {
      await load();
    } catch {
      // A newer build may have taken the place of this one and of its files.
      overTheAir.reload().catch(() => setFailed(true));
    }
  }

  return (
    <BarPage showBack={!isTab}>
      <ListEmptyState
        error={failed ? '页面加载失败，请检查网络后重试' : null}
        loading={!failed}
        onRetry={retry}
      />
    </BarPage>
  );
}
