import type { Ref } from 'react';

export interface DrawingPadHandle {
  clear(): void;
  /** Takes the last stroke away. */
  undo(): void;
  /** The drawing as a data address, empty when there is none. Fails when the pad gives no answer. */
  read(): Promise<string>;
  /** Fails like `read`. */
  isEmpty(): Promise<boolean>;
}

interface PenAndPaper {
  backgroundColor: string;
  penColor: string;
  /** The line is thickest where the pen rests, and thinnest where it is fast. */
  minWidth: number;
  maxWidth: number;
  /** From 0 to 1: how much the latest speed counts beside the speeds before it. */
  velocityFilterWeight: number;
  /** What `read` gives, and the quality of formats that have one, from 0 to 1. */
  exportFormat: string;
  exportQuality: number;
}

/** Pen and paper are taken as they are at the start. */
export interface DrawingPadProps extends PenAndPaper {
  ref?: Ref<DrawingPadHandle>;
  /** A stroke began. */
  onBegin: () => void;
  /** Nothing is left of the drawing. */
  onClear: () => void;
}
