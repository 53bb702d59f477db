import { type DependencyList, useEffect, useMemo, useSyncExternalStore } from 'react';
import type { Subject } from '@/core/changes';
import { getErrorText, isRefusal } from '@/core/http';
import { toast } from '@/core/toast';
import { ShownChanges } from './shown-changes';
import { useCatchUp } from './use-catch-up';

/** Told whether the screen keeps what it shows meanwhile. */
type FetchData<Data> = (silent: boolean) => Promise<Data>;

/** Nothing while `loading`, and afterwards either `data` or an `error` to be shown in its place. */
interface RecordView<Data> {
  loading: boolean;
  data?: Data;
  error?: string;
}

interface RecordOptions {
  /** What the record tells of. It loads again silently whenever that has changed. */
  about?: Subject;
  /** For failures that bring no words of their own. */
  failureText?: string;
  /** A toast with this title says why a `refresh` failed. */
  refreshFailure?: string;
}

/**
 * Loads what a screen shows, and starts anew whenever a dependency changes. Loads can overlap and
 * end in any order: none takes the place of a later one, or shows where another record does.
 */
export function useRecord<Data>(
  fetchData: FetchData<Data>,
  dependencies: DependencyList,
  { about, ...wording }: RecordOptions = {},
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the linter checks them at each caller.
  const record = useMemo(() => createRecord(fetchData, wording), dependencies);
  const view = useSyncExternalStore(record.subscribe, record.getView);

  useEffect(() => {
    record.reload();
  }, [record]);
  useCatchUp(about, record.catchUp);

  const { refresh, reload, change, catchUp } = record;
  return { ...view, refresh, reload, change, catchUp };
}

const WAITING = { loading: true };

function createRecord<Data>(
  fetchData: FetchData<Data>,
  { failureText = '加载失败', refreshFailure }: Omit<RecordOptions, 'about'>,
) {
  let view: RecordView<Data> = WAITING;
  /** Gone once another record is shown. */
  let redraw: (() => void) | undefined;
  let started = 0;
  /** The load that brought the view. */
  let shown = 0;
  const changes = new ShownChanges();

  function show(next: RecordView<Data>, load: number) {
    if (load < shown) return;
    shown = load;
    view = next;
    redraw?.();
  }

  async function load(silent: boolean, failureTitle?: string): Promise<boolean> {
    started += 1;
    const number = started;
    if (!silent) show(WAITING, number);
    try {
      show({ loading: false, data: await changes.fetch(() => fetchData(silent)) }, number);
      return true;
    } catch (error) {
      const text = getErrorText(error, failureText);
      if (!silent) show({ loading: false, error: text }, number);
      if (number < shown || !redraw) return true;
      if (failureTitle) toast.error(failureTitle, text);
      return false;
    }
  }

  return {
    subscribe(listener: () => void) {
      redraw = listener;
      return () => {
        redraw = undefined;
      };
    },
    getView: () => view,
    /**
     * Keeps what is shown until the answer is there, and when none comes. Completes with `false` when
     * it failed, unless something later shows by then.
     */
    refresh: () => load(true, refreshFailure),
    /** Shows the waiting, and then the outcome. */
    reload: () => load(false),
    /**
     * After a change on the server, of which nobody is to hear when it can't be loaded. What this record
     * itself has sent shows already.
     */
    catchUp: async () => changes.areSending || load(true),
    /**
     * Shows at once what was changed on the server, such as a row that was deleted, or what `call` is
     * about to turn there, such as a like: when that fails, another `update` turns it back.
     */
    change(update: (data: Data) => Data, call?: Promise<unknown>) {
      // An answer on its way may lack the change, but nobody is to wait longer for it.
      if (view.data === undefined) return void load(true);
      const draw = () => {
        if (view.data !== undefined) show({ loading: false, data: update(view.data) }, shown);
      };
      draw();
      changes.add(call, (error) => {
        draw();
        // Without an answer the server may have it all the same.
        if (!isRefusal(error)) load(true);
      });
    },
  };
}
