import { useCallback, useEffect, useRef, useState } from 'react';
import { getErrorMessage } from '@/core/http';
import {
  type FillModeType,
  initPlayer,
  PlaybackState,
  type Player,
  PlayerLoadState,
} from '@/platform/video-kit';
import { toVideoSource, type VodPlayerSource } from './player-source';
import { ensureVodEnvInitialized } from './vod-environment';

/** What the controls know of the view's player. It never changes as a whole. */
export interface Playback {
  /** Only from when it has its video. */
  player?: Player;
  isPlaying: boolean;
  /** The video is watched, and nobody has paused it. */
  isWanted: boolean;
  onTime?: (seconds: number) => void;
}

export interface VodPlayerOptions {
  /** Read once, like all but the next two: another video takes another view. */
  source: VodPlayerSource;
  /** Whoever turns to another video and comes back sees this one play, even if it was paused. */
  active: boolean;
  /** Something else lies in front of it. Afterwards it goes on, or stays paused. */
  isCovered: boolean;
  autoPlay: boolean;
  loop: boolean;
  fillMode: FillModeType;
  /** Shows the failure in the view's place. */
  onError?: (text: string) => void;
  onPrepared?: () => void;
}

const LATEST_START_MS = 500;
const LONGEST_LOAD_MS = 20_000;
const FIRST_STATUS = '正在初始化播放器…';

/** Makes one player for the view, and lets it play while the view is active. */
export function useVodPlayer(options: VodPlayerOptions) {
  const { source, active, isCovered, autoPlay, loop, fillMode, onError, onPrepared } = options;
  const [viewId] = useState(() => `vod_${Math.random().toString(36).slice(2, 11).padEnd(9, '0')}`);
  const [status, setStatus] = useState<string | undefined>(FIRST_STATUS);
  const [error, setError] = useState('');
  const [isPaused, setIsPaused] = useState(false);
  const playback = useRef<Playback>({ isPlaying: false, isWanted: active && !isCovered }).current;
  const life = useRef(new AbortController());
  const hasStarted = useRef(false);

  const start = useCallback(async () => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    const { signal } = life.current;
    let loadTimer: ReturnType<typeof setTimeout> | undefined;

    function endLoading() {
      clearTimeout(loadTimer);
      setStatus(undefined);
      // A video that came late plays all the same.
      setError('');
    }
    function fail(text: string) {
      endLoading();
      setError(text);
      onError?.(text);
    }

    try {
      await ensureVodEnvInitialized();
      if (signal.aborted) return;
      setStatus('正在创建播放器…');
      const player = await initPlayer({ viewId, fillMode });
      // Whoever has left meanwhile would hear a video that shows nowhere.
      if (signal.aborted) return player.stop();
      signal.addEventListener('abort', () => {
        clearTimeout(loadTimer);
        player.stop();
      });
      player.setListener({
        onPrepared() {
          endLoading();
          onPrepared?.();
        },
        onReadyToDisplay: endLoading,
        onLoadStateChanged(_player, state) {
          if (state === PlayerLoadState.PLAYABLE) endLoading();
        },
        onPlaybackStateChanged(_player, state) {
          playback.isPlaying = state === PlaybackState.PLAYBACK_STATE_PLAYING;
          if (playback.isPlaying) endLoading();
        },
        onCurrentPlaybackTimeUpdate: (seconds) => playback.onTime?.(seconds),
        onError(message = '播放失败', code) {
          fail(code === undefined ? message : `${message}（${code}）`);
        },
      });
      player.setLooping(loop);
      player.setVideoSource(toVideoSource(source));
      playback.player = player;
      setStatus('正在加载视频…');
      loadTimer = setTimeout(() => fail('加载超时，请检查网络后重试'), LONGEST_LOAD_MS);
      if (autoPlay && playback.isWanted) await player.play();
      else player.prepare();
    } catch (failure) {
      if (!signal.aborted) fail(getErrorMessage(failure, '播放器初始化失败'));
    }
  }, [viewId, source, autoPlay, loop, fillMode, onError, onPrepared, playback]);

  // For a surface that never tells that it is there.
  useEffect(() => {
    const timer = setTimeout(start, LATEST_START_MS);
    return () => clearTimeout(timer);
  }, [start]);

  useEffect(() => () => life.current.abort(), []);

  const isWanted = active && !isCovered && !isPaused;
  useEffect(() => {
    if (playback.isWanted === isWanted) return;
    playback.isWanted = isWanted;
    if (isWanted) playback.player?.play();
    else playback.player?.pause();
  }, [isWanted, playback]);

  if (!active && isPaused) setIsPaused(false);

  return {
    viewId,
    start,
    status,
    error,
    playback,
    isPaused,
    togglePause: () => setIsPaused((paused) => !paused),
  };
}
