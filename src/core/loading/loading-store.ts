/*
 * Keeps the open entries of the loading overlay in a map and derives from them one snapshot that
 * the screen can read. Each change to the map ends in `publish`, which replaces the snapshot first
 * and then tells the listeners, so a listener that reads at once sees the new state. Callers hold
 * a handle or an id to change or close their own entry.
 */
import { Listeners } from '@/platform/listeners';

export const DEFAULT_LOADING_TEXT = '加载中...';

export type LoadingVariant = 'white' | 'dark';

interface LoadingOptions {
  loadingText?: string;
  variant?: LoadingVariant;
}

export interface LoadingEntry {
  id: string;
  loadingText: string;
  variant: LoadingVariant;
}

export interface LoadingHandle {
  id: string;
  close(): void;
  /** For work that tells how far it is. */
  setText(loadingText: string): void;
}

export interface LoadingSnapshot {
  activeCount: number;
  loadingText: string;
  variant: LoadingVariant;
  visible: boolean;
}

const IDLE: LoadingSnapshot = {
  activeCount: 0,
  loadingText: DEFAULT_LOADING_TEXT,
  variant: 'white',
  visible: false,
};

const entries = new Map<string, LoadingEntry>();
const listeners = new Listeners();
/**
 * Never set back, not even by `dismissAll`, so that a late `close` of an old handle cannot hit a
 * newer entry.
 */
let lastNumber = 0;
let snapshot = IDLE;

function publish(): void {
  // A map keeps the order of insertion, and setting an existing key keeps its place: a new text
  // for an older entry does not bring it to the front.
  const newest = [...entries.values()].at(-1);
  snapshot = newest
    ? {
        activeCount: entries.size,
        loadingText: newest.loadingText,
        variant: newest.variant,
        visible: true,
      }
    : IDLE;
  listeners.tell();
}

function start(options: LoadingOptions = {}): LoadingHandle {
  lastNumber += 1;
  const id = `loading-${lastNumber}`;
  entries.set(id, {
    id,
    loadingText: options.loadingText ?? DEFAULT_LOADING_TEXT,
    variant: options.variant ?? 'white',
  });
  publish();
  return { id, close: () => finish(id), setText: (loadingText) => setText(id, loadingText) };
}

function setText(id: string, loadingText: string): void {
  const entry = entries.get(id);
  // A text that comes after the entry was closed must not open it again.
  if (!entry || entry.loadingText === loadingText) return;
  entries.set(id, { ...entry, loadingText });
  publish();
}

function finish(idOrHandle: string | LoadingHandle): void {
  const id = typeof idOrHandle === 'string' ? idOrHandle : idOrHandle.id;
  // `delete` gives false for an id that is already gone, so closing twice tells the listeners
  // once.
  if (entries.delete(id)) publish();
}

function dismissAll(): void {
  if (entries.size === 0) return;
  entries.clear();
  publish();
}

async function run<T>(
  task: (handle: LoadingHandle) => Promise<T>,
  options?: LoadingOptions,
): Promise<T> {
  const handle = start(options);
  try {
    // The `await` matters: without it `finally` would close the entry as soon as the task has
    // started.
    return await task(handle);
  } finally {
    handle.close();
  }
}

/** Open entries of the full-screen loading overlay, which shows the newest one. */
export const loading = {
  start,
  finish,
  dismissAll,
  run,
  subscribe: listeners.subscribe,
  /** Gives one record until the next change, as React's external stores need it. */
  getSnapshot: (): LoadingSnapshot => snapshot,
};
