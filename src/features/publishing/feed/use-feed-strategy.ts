import { useEffect, useState } from 'react';
import { getErrorMessage } from '@/core/http';
import { ensureVodEnvInitialized } from '@/features/publishing/player/vod-environment';
import type { VodFeedItem } from '@/services/vod/feed-item';
import { setupVodFeedStrategy, updateVodFeedStrategyItems } from './feed-strategy';

/** Lets the player kit load what comes next in the list. Gives why no video can be played at all. */
export function useFeedStrategy(items: VodFeedItem[]): string | undefined {
  const [isSetUp, setIsSetUp] = useState(false);
  const [error, setError] = useState<string>();

  useEffect(() => {
    ensureVodEnvInitialized().then(
      () => {
        setupVodFeedStrategy();
        setIsSetUp(true);
      },
      (failure) => setError(getErrorMessage(failure, '点播初始化失败')),
    );
  }, []);

  useEffect(() => {
    if (isSetUp) updateVodFeedStrategyItems(items);
  }, [isSetUp, items]);

  return error;
}
