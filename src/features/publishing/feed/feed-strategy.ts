import { toPlayerSource, toVideoSource } from '@/features/publishing/player/player-source';
import {
  enableEngineStrategy,
  FillModeType,
  StrategyScene,
  StrategyType,
  setPreRenderCallback,
  setStrategySources,
} from '@/platform/video-kit';
import type { VodFeedItem } from '@/services/vod/feed-item';

/** Lets the player kit load the videos that come next. Without it each loads when it is reached. */
export function setupVodFeedStrategy(): void {
  enableEngineStrategy(StrategyType.PreRender, StrategyScene.SmallVideo);
  enableEngineStrategy(StrategyType.Preload, StrategyScene.SmallVideo);
  setPreRenderCallback({
    onPlayerCreated: (player) => player.setDisplayMode(FillModeType.FillModeAspectFill),
  });
}

/** The kit keeps its last list while none of the new one can be played yet. */
export function updateVodFeedStrategyItems(items: VodFeedItem[]): void {
  const sources = items.map(toPlayerSource).filter((source) => source !== undefined);
  if (sources.length > 0) setStrategySources(sources.map(toVideoSource));
}
