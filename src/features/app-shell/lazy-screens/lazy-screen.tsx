import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useContentKey } from '@/core/navigation/use-content-key';
import { overTheAir } from '@/platform/over-the-air';
import { ListEmptyState } from '@/ui/list-empty-state';
import { MallNavBar } from '@/ui/mall-nav-bar';
import { firstLevelTheme } from '@/ui/theme';

type LazyScreens = typeof import('./lazy-screens');

let screens: LazyScreens | undefined;

export async function loadLazyScreens() {
  screens = await import('./lazy-screens');
}

/** For a route file: the screen of that name in `lazy-screens.ts`. */
export const lazyScreen = (name: keyof LazyScreens) => () => <LazyScreen name={name} />;

function LazyScreen({ name }: { name: keyof LazyScreens }) {
  const [loaded, setLoaded] = useState(screens);
  const contentKey = useContentKey();
  if (!loaded) return <ScreenOnItsWay onLoaded={() => setLoaded(screens)} />;
  const Screen = loaded[name];
  return <Screen key={contentKey} />;
}

function ScreenOnItsWay({ onLoaded }: { onLoaded: () => void }) {
  const [failed, setFailed] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the first attempt; others need a press.
  useEffect(() => {
    loadLazyScreens().then(onLoaded, () => setFailed(true));
  }, []);

  async function retry() {
    setFailed(false);
    try {
      await loadLazyScreens();
      onLoaded();
    } catch {
      // A newer build may have taken the place of this one and of its files.
      overTheAir.reload().catch(() => setFailed(true));
    }
  }

  return (
    <View style={styles.page}>
      <MallNavBar />
      <ListEmptyState
        error={failed ? '页面加载失败，请检查网络后重试' : null}
        loading={!failed}
        onRetry={retry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: firstLevelTheme.content },
});
