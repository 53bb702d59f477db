import { useEffect, useRef, useState } from 'react';
import { driftTo, stopMotion, useMotionValue } from '@/platform/motion';
import type { Playback } from './use-vod-player';

/** Time reports come about every 250 ms: the bar slides on until the next one. */
const FIRST_GAP_MS = 500;
const SPARE_MS = 80;
const LONGEST_SLIDE_MS = 600;
/** From here on the bar jumps. */
const LARGE_GAP_MS = 1500;
const LARGE_STEP = 0.1;

/** Share of the video. */
const STEP = 0.1;

const clamp = (ratio: number) => Math.min(1, Math.max(0, ratio));

/** How much of the video has played, from 0 to 1, and what moves it elsewhere. */
export function useProgress(playback: Playback) {
  /** Also follows the finger. */
  const shown = useMotionValue(0);
  const [isDragging, setIsDragging] = useState(false);
  /** In tens: screen readers would talk on and on if they heard of every one. */
  const [percent, setPercent] = useState(0);
  const bar = useRef({
    /** The last place that the player told, from 0 to 1. */
    played: 0,
    toldAt: 0,
    /** Where the finger is. */
    dragged: undefined as number | undefined,
    isSeeking: false,
    isToResume: false,
    /** Only the end of the newest seek counts. */
    seeks: 0,
  }).current;

  const getDuration = () => playback.player?.getDuration() ?? 0;

  function show(ratio: number) {
    stopMotion(shown);
    shown.value = ratio;
  }

  function setPlayed(ratio: number) {
    bar.played = ratio;
    setPercent(Math.round(ratio * 10) * 10);
  }

  function follow(seconds: number) {
    const duration = getDuration();
    if (duration === 0 || bar.dragged !== undefined || bar.isSeeking) return;
    const ratio = clamp(seconds / duration);
    const step = ratio - bar.played;
    const now = Date.now();
    const gap = bar.toldAt ? now - bar.toldAt : FIRST_GAP_MS;
    setPlayed(ratio);
    bar.toldAt = now;
    if (step < 0 || step > LARGE_STEP || gap > LARGE_GAP_MS) show(ratio);
    else driftTo(shown, ratio, Math.min(gap + SPARE_MS, LONGEST_SLIDE_MS));
  }

  useEffect(() => {
    playback.onTime = follow;
  });
  useEffect(
    () => () => {
      playback.onTime = undefined;
      bar.seeks += 1;
    },
    [playback, bar],
  );

  function startDrag(ratio: number) {
    if (getDuration() === 0) return;
    bar.seeks += 1;
    bar.isSeeking = false;
    bar.isToResume ||= playback.isPlaying;
    playback.isPlaying = false;
    playback.player?.pause();
    setIsDragging(true);
    bar.dragged = 0;
    drag(ratio);
  }

  function drag(ratio: number) {
    if (bar.dragged === undefined) return;
    bar.dragged = clamp(ratio);
    show(bar.dragged);
  }

  /** The video goes on from where the finger left, or from where it was when the drag was cut off. */
  function endDrag(isCutOff = false) {
    const { dragged } = bar;
    if (dragged === undefined) return;
    bar.dragged = undefined;
    setIsDragging(false);
    const { player } = playback;
    const duration = getDuration();
    if (isCutOff || !player || duration === 0) {
      show(bar.played);
      resume();
      return;
    }

    setPlayed(dragged);
    bar.toldAt = 0;
    bar.isSeeking = true;
    bar.seeks += 1;
    const seek = bar.seeks;
    player.seek(dragged * duration, (hasArrived) => {
      if (seek !== bar.seeks) return;
      bar.isSeeking = false;
      if (!hasArrived) {
        setPlayed(clamp(player.getCurrentPlaybackTime() / duration));
        show(bar.played);
      }
      resume();
    });
  }

  function resume() {
    if (bar.isToResume && playback.isWanted) playback.player?.play();
    bar.isToResume = false;
  }

  /** For keys and screen readers. */
  function step(direction: 1 | -1) {
    startDrag(bar.played + direction * STEP);
    endDrag();
  }

  return { shown, percent, isDragging, startDrag, drag, endDrag, step };
}
