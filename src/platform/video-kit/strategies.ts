import { Engine } from '@/platform/video-engine';
import { findAddress } from './addresses';
import { FillModeType } from './fill-mode';
import type { VideoSource } from './sources';

export enum StrategyType {
  /** Loads the next video that no view has yet. */
  Preload,
  /** Also makes the player of that video ahead, and tells of it. */
  PreRender,
}

export enum StrategyScene {
  SmallVideo,
}

interface PreRenderedPlayer {
  /** Holds until a view takes the player over. */
  setDisplayMode(fillMode: FillModeType): void;
}

interface PreRenderCallback {
  onPlayerCreated(player: PreRenderedPlayer): void;
}

const enabled = new Set<StrategyType>();
let callback: PreRenderCallback | undefined;
let sources: VideoSource[] = [];
/** How many players have each video. */
const held = new Map<string, number>();
/** The video that was played last. */
let played: string | undefined;
let ahead: { key: string; engine?: Engine } | undefined;

export function enableEngineStrategy(type: StrategyType, _scene: StrategyScene): void {
  enabled.add(type);
}

export function setPreRenderCallback(newCallback: PreRenderCallback): void {
  callback = newCallback;
}

/** The videos in the order in which they are watched. Takes the place of the last list. */
export function setStrategySources(list: VideoSource[]): void {
  sources = list;
  // Their tokens expire, maybe before anybody gets there.
  for (const source of list) findAddress(source).catch(() => {});
  loadAhead();
}

/** A player has this video from now on. Gives what was loaded of it. */
export function holdVideo({ key }: VideoSource): Engine | undefined {
  held.set(key, (held.get(key) ?? 0) + 1);
  const loaded = ahead?.key === key ? ahead.engine : undefined;
  if (loaded) ahead = undefined;
  loadAhead();
  return loaded;
}

export function notePlay({ key }: VideoSource): void {
  played = key;
  loadAhead();
}

export function releaseVideo({ key }: VideoSource): void {
  const others = (held.get(key) ?? 1) - 1;
  if (others > 0) held.set(key, others);
  else held.delete(key);
  // Nobody watches any more.
  if (held.size === 0) played = undefined;
  loadAhead();
}

function loadAhead() {
  const next = enabled.size > 0 ? findNext() : undefined;
  if (next?.key === ahead?.key) return;
  ahead?.engine?.release();
  ahead = next && load(next);
}

function findNext(): VideoSource | undefined {
  const place = sources.findIndex(({ key }) => key === played);
  return place < 0 ? undefined : sources.slice(place + 1).find(({ key }) => !held.has(key));
}

function load(source: VideoSource) {
  const loading: NonNullable<typeof ahead> = { key: source.key };
  const make = (address: string) => {
    if (ahead !== loading) return;
    const engine = new Engine(address);
    loading.engine = engine;
    if (!enabled.has(StrategyType.PreRender)) return;
    callback?.onPlayerCreated({
      setDisplayMode: (mode) => engine.setFilled(mode === FillModeType.FillModeAspectFill),
    });
  };
  // A failure is told by the view that wants to play it.
  findAddress(source).then(make, () => {});
  return loading;
}
