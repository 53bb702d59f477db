/*
 * Ties one video to one surface through an engine that may come late. Setting a source can bring
 * an engine that was loaded ahead; otherwise `prepare` or `play` asks for the address and an
 * engine is made from it. Both ways end in `take`, which applies the wishes gathered so far and
 * passes the engine's events on to the listener. Setting a source also counts the player as a
 * holder of the video until `stop`, so even one that never played has to be stopped.
 */
import { Engine } from '@/platform/video-engine';
import { findAddress, forgetAddress, RefusedVideo } from './addresses';
import { FillModeType } from './fill-mode';
import type { VideoSource } from './sources';
import { holdVideo, notePlay, releaseVideo } from './strategies';
import { showOnSurface } from './surfaces';

export enum PlayerLoadState {
  PLAYABLE,
}

export enum PlaybackState {
  PLAYBACK_STATE_PAUSED,
  PLAYBACK_STATE_PLAYING,
}

interface PlayerListener {
  onPrepared(player: Player): void;
  onReadyToDisplay(player: Player): void;
  onLoadStateChanged(player: Player, state: PlayerLoadState): void;
  onPlaybackStateChanged(player: Player, state: PlaybackState): void;
  /** In seconds. */
  onCurrentPlaybackTimeUpdate(time: number): void;
  /**
   * Comes with a message where no address was found, and with the engine's code alone where the
   * engine failed.
   */
  onError(message?: string, code?: number): void;
}

interface PlayerOptions {
  /** Of the surface on which it shows. */
  viewId: string;
  fillMode: FillModeType;
}

export async function initPlayer(options: PlayerOptions): Promise<Player> {
  return new Player(options);
}

/** Plays one video. `stop` frees it. */
export class Player {
  private listener?: PlayerListener;
  private source?: VideoSource;
  /**
   * There is none before an address has come or after `stop`. Until it is there, `isLooping` and
   * `isToPlay` keep what was asked for.
   */
  private engine?: Engine;
  private loading?: Promise<void>;
  private isLooping = false;
  private isToPlay = false;
  private isStopped = false;

  constructor(private readonly options: PlayerOptions) {}

  setListener(listener: PlayerListener) {
    this.listener = listener;
  }

  setLooping(isLooping: boolean) {
    this.isLooping = isLooping;
    this.engine?.setLooping(isLooping);
  }

  /** Takes over what was loaded ahead. The rest comes with `prepare` or `play`. */
  setVideoSource(source: VideoSource) {
    this.source = source;
    const loaded = holdVideo(source);
    if (loaded) this.take(loaded, source);
  }

  prepare() {
    this.load();
  }

  /** Ends when the video has been told to play. Failures come as events. */
  async play() {
    this.isToPlay = true;
    if (this.source) notePlay(this.source);
    this.engine?.play();
    await this.load();
  }

  pause() {
    this.isToPlay = false;
    this.engine?.pause();
  }

  /** Calls `done` once, with whether the place was reached. */
  seek(seconds: number, done: (hasArrived: boolean) => void) {
    if (this.engine) this.engine.seek(seconds).then(done);
    else done(false);
  }

  /** In seconds, as is the time; 0 while it isn't known. */
  getDuration() {
    return this.engine?.getDuration() ?? 0;
  }

  getCurrentPlaybackTime() {
    return this.engine?.getTime() ?? 0;
  }

  stop() {
    // A second call would count down again and take away the hold of another player that has the
    // same video.
    if (this.isStopped) return;
    this.isStopped = true;
    this.isToPlay = false;
    // The surface lets go first, so it isn't left showing a released engine.
    showOnSurface(this.options.viewId);
    this.engine?.release();
    this.engine = undefined;
    if (this.source) releaseVideo(this.source);
  }

  private load(): Promise<void> {
    const { source } = this;
    if (!source || this.engine || this.isStopped) return Promise.resolve();
    // A `prepare` followed by `play` shares one request, and so makes one engine. A failed address
    // doesn't reject this promise, because the second handler turns it into an event.
    this.loading ??= findAddress(source).then(
      (address) => {
        // After a `stop` during the wait, nothing would release an engine made here.
        if (!this.isStopped) this.take(new Engine(address), source);
      },
      (error: unknown) => {
        // A refusal carries the service's status, such as 403; a timeout has none.
        const code = error instanceof RefusedVideo ? error.status : undefined;
        if (!this.isStopped) this.listener?.onError('视频地址获取失败', code);
      },
    );
    return this.loading;
  }

  private take(engine: Engine, source: VideoSource) {
    this.engine = engine;
    // The pre-render callback may have given an engine loaded ahead another mode, so the player's
    // own replaces it.
    engine.setFilled(this.options.fillMode === FillModeType.FillModeAspectFill);
    engine.setLooping(this.isLooping);
    engine.listen({
      onReady: () => {
        this.listener?.onPrepared(this);
        this.listener?.onReadyToDisplay(this);
        this.listener?.onLoadStateChanged(this, PlayerLoadState.PLAYABLE);
      },
      onPlayingChange: (isPlaying) =>
        this.listener?.onPlaybackStateChanged(
          this,
          isPlaying ? PlaybackState.PLAYBACK_STATE_PLAYING : PlaybackState.PLAYBACK_STATE_PAUSED,
        ),
      onTime: (seconds) => this.listener?.onCurrentPlaybackTimeUpdate(seconds),
      onError: (code) => {
        forgetAddress(source);
        this.listener?.onError(undefined, code);
      },
    });
    showOnSurface(this.options.viewId, engine);
    // Makes up for a `play` that came before the engine, unless a `pause` has taken it back since.
    if (this.isToPlay) engine.play();
  }
}
