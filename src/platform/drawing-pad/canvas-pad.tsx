/*
 * Builds the pad once, from the script's text, inside a `div` when the component mounts, and hands
 * the parent's calls on to it. News from the pad goes the other way, to the latest `onBegin` and
 * `onClear`, while the settings stay those of the start.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { CANVAS_SCRIPT } from './canvas-script';
import type { DrawingPadProps } from './drawing-pad-props';

interface CanvasPad {
  clear(): void;
  undo(): void;
  read(): string;
  isEmpty(): boolean;
  remove(): void;
}

/** Takes the strokes of a finger, a pen or the mouse. It fills the box around it. */
export function DrawingPad({ ref, onBegin, onClear, ...settings }: DrawingPadProps) {
  const surface = useRef<HTMLDivElement>(null);
  const pad = useRef<CanvasPad>(null);

  const report = useEffectEvent((news: 'begin' | 'clear') => {
    if (news === 'begin') onBegin();
    else onClear();
  });
  const start = useEffectEvent((): CanvasPad => {
    const makePad = new Function(`return ${CANVAS_SCRIPT}`)();
    return makePad(surface.current, settings, report);
  });
  useEffect(() => {
    const started = start();
    pad.current = started;
    // Removing empties the `div`, so a repeated start finds no old canvas in it.
    return () => started.remove();
  }, []);

  useImperativeHandle(ref, () => ({
    clear: () => pad.current?.clear(),
    undo: () => pad.current?.undo(),
    read: async () => pad.current?.read() ?? '',
    isEmpty: async () => pad.current?.isEmpty() ?? true,
  }));

  return <div ref={surface} />;
}
