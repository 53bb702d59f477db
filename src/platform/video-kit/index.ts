export { initEnvironment } from './environment';
export { FillModeType } from './fill-mode';
export {
  initPlayer,
  PlaybackState,
  type Player,
  PlayerLoadState,
} from './player';
export { PlayerViewComponent } from './player-view';
export { createDirectUrlSource, createVidSource, type VideoSource } from './sources';
export {
  enableEngineStrategy,
  StrategyScene,
  StrategyType,
  setPreRenderCallback,
  setStrategySources,
} from './strategies';
