import { useEffect, useEffectEvent, useState } from 'react';
import { ensureVodEnvInitialized } from '@/features/publishing/player/vod-environment';
import type { VodFeedItem } from '@/services/vod/feed-item';
import {
  setupVodFeedStrategy,
  teardownVodFeedStrategy,
  updateVodFeedStrategyItems,
} from './feed-strategy';

/** Lets the player kit load what comes next in the list. Gives why no video can be played at all. */
export function useFeedStrategy(items: VodFeedItem[]): string | undefined {
  const [isSetUp, setIsSetUp] = useState(false);
  const [error, setError] = useState<string>();
  const setUp = useEffectEvent(() => {
    setIsSetUp(true);
    try {
      setupVodFeedStrategy(items);
    } catch {
      // Each video still loads when it is reached.
    }
  });

  useEffect(() => {
    let isOpen = true;
    ensureVodEnvInitialized().then(
      () => isOpen && setUp(),
      (failure: Error) => isOpen && setError(failure.message || '点播初始化失败'),
    );
    return () => {
      isOpen = false;
      teardownVodFeedStrategy();
    };
  }, []);

  useEffect(() => {
    if (isSetUp) updateVodFeedStrategyItems(items);
  }, [isSetUp, items]);

  return error;
}
