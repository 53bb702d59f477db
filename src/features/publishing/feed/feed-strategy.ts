import {
  createDirectUrlSource,
  createVidSource,
  enableEngineStrategy,
  FillModeType,
  StrategyScene,
  StrategyType,
  setPreRenderCallback,
  setStrategySources,
  type VideoSource,
} from '@/platform/video-kit';
import { isVidFeedItemReady, type VodFeedItem } from '@/services/vod/feed-item';

/** Of the list that is on screen. */
let items: VodFeedItem[] = [];

/** Lets the player kit load the videos that come next. Without it each loads when it is reached. */
export function setupVodFeedStrategy(newItems: VodFeedItem[]): void {
  items = newItems;
  try {
    enableEngineStrategy(StrategyType.PreRender, StrategyScene.SmallVideo);
    enableEngineStrategy(StrategyType.Preload, StrategyScene.SmallVideo);
    syncStrategySources();
    setPreRenderCallback({
      onPlayerCreated: (player) => player.setDisplayMode(FillModeType.FillModeAspectFill),
    });
  } catch {
    throw new Error('点播策略初始化失败');
  }
}

export function updateVodFeedStrategyItems(newItems: VodFeedItem[]): void {
  items = newItems;
  syncStrategySources();
}

export function teardownVodFeedStrategy(): void {
  items = [];
}

/** The kit keeps its last list while none of the new one can be played yet. */
function syncStrategySources() {
  const sources = registerFeedStrategySources(items);
  if (sources.length > 0) setStrategySources(sources);
}

const registerFeedStrategySources = (list: VodFeedItem[]) =>
  list.filter(isVidFeedItemReady).map(feedItemToVideoSource);

export function feedItemToVideoSource(item: VodFeedItem): VideoSource {
  const { mode, vid, playAuthToken = '', url = '', cacheKey } = item;
  return mode === 'vid'
    ? createVidSource({ vid, playAuthToken })
    : createDirectUrlSource({ url, vid, cacheKey });
}
