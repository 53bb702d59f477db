import { getErrorMessage, isRefusal } from '@/core/http';
import { toast } from '@/core/toast';
import { ShownChanges } from '@/hooks/shown-changes';
import type { PageResult } from '@/services/api/paging';

export interface PagedListOptions<Item> {
  /** Pages count from 1. `silent` tells that the rows stay meanwhile. */
  fetchPage: (pageNum: number, pageSize: number, silent: boolean) => Promise<PageResult<Item>>;
  pageSize: number;
  /**
   * What the rows are chosen by, such as a status. The rows of another choice stay only until the
   * load of the new one has ended, well or not.
   */
  filter?: string;
  /** The rows of another choice go as soon as the new one is made. */
  clearsAtOnce?: boolean;
  /** Tells which items are there already. Without it a silent load drops the rows below its own. */
  getItemKey?: (item: Item) => string | number;
  /** No toast tells of a failure: the screen does it in its own way, or not at all. */
  quiet?: boolean;
  /** For failures that bring no words of their own. */
  failureText?: string;
}

export interface PagedListView<Item> {
  items: Item[];
  hasMore: boolean;
  /** As the last page told it. */
  total?: number;
  /** Loading with nothing to show yet. */
  initialLoading: boolean;
  refreshing: boolean;
  loadingMore: boolean;
  /** Why the last next page could not be loaded. */
  moreError: string | null;
  /** Of the last load of the first page that failed, until one succeeds. */
  error: string | null;
}

/** Before its first load. */
export const newView = (initialLoading: boolean): PagedListView<never> => ({
  items: [],
  hasMore: true,
  initialLoading,
  refreshing: false,
  loadingMore: false,
  moreError: null,
  error: null,
});

type Flag = 'initialLoading' | 'refreshing' | 'loadingMore';

/** So many are loaded again at once: a change can concern any row. */
const MOST_PAGES = 10;

/** The actions never fail: they complete with `false` when their load did. */
export class PagedList<Item> {
  private lastPage = 0;
  /** Moves on with every load of the first page, which makes all loads before it stale. */
  private generation = 0;
  private shownFilter?: string;
  private readonly changes = new ShownChanges();

  constructor(
    private view: PagedListView<Item>,
    private readonly show: (view: PagedListView<Item>) => void,
    private readonly getOptions: () => PagedListOptions<Item>,
  ) {}

  readonly refresh = () =>
    this.run('refreshing', this.loadFirstPage, (error) => {
      this.change({ error });
      this.tell('刷新失败', error);
    });

  /** Silent while there are rows. Those below the first page stay. */
  readonly reload = () => this.reloadWhile(() => true);

  /** A failure stays unsaid once the outcome isn't wanted any more. */
  reloadWhile(isWanted: () => boolean) {
    const { filter, clearsAtOnce } = this.getOptions();
    if (clearsAtOnce && filter !== this.shownFilter) {
      this.lastPage = 0;
      this.change({ items: [], total: undefined, error: null, moreError: null });
    }
    const isEmpty = this.view.items.length === 0;
    const isSilent = !isEmpty && filter === this.shownFilter;
    return this.run(
      isEmpty ? 'initialLoading' : null,
      () => this.loadPages(1, isSilent),
      (error) => {
        if (isWanted()) this.change({ error });
      },
    );
  }

  /**
   * Silently, since the rows may be old. Any of them may be after a change on the server, but for what
   * this list itself is sending, which shows already.
   */
  readonly catchUp = async (hasChanged: boolean) => {
    // Nobody has asked for rows yet.
    if (this.generation === 0 || this.changes.areSending) return true;
    const { filter, pageSize } = this.getOptions();
    const hasNoPage = this.lastPage === 0;
    if (hasNoPage && !hasChanged && this.view.initialLoading) return true;
    if (!hasNoPage && filter !== this.shownFilter) return this.reload();
    const pages = hasChanged ? Math.ceil(this.view.items.length / pageSize) : 1;
    return this.run(
      null,
      () => this.loadPages(Math.min(Math.max(pages, 1), MOST_PAGES), true),
      (error) => hasNoPage && this.change({ error }),
    );
  };

  readonly retry = () => {
    this.change({ error: null });
    return this.run('initialLoading', this.loadFirstPage, (error) => this.change({ error }));
  };

  readonly loadMore = async () => {
    const { hasMore, initialLoading, refreshing, loadingMore } = this.view;
    if (!hasMore || initialLoading || refreshing || loadingMore) return true;
    // Nothing follows a first page that never came.
    if (this.lastPage === 0) return true;
    if (this.shownFilter !== this.getOptions().filter) return true;
    if (this.view.moreError) this.change({ moreError: null });
    return this.run('loadingMore', this.loadNextPage, (error) => {
      this.change({ moreError: error });
      this.tell('加载更多失败', error);
    });
  };

  /**
   * Shows at once what `call` is about to turn on the server, such as a like. When that fails, another
   * `update` turns it back.
   */
  readonly changeItems = (update: (items: Item[]) => Item[], call?: Promise<unknown>) => {
    const draw = () => this.change({ items: update(this.view.items) });
    draw();
    this.changes.add(call, (error) => {
      draw();
      // Without an answer the server may have it all the same.
      if (!isRefusal(error)) this.catchUp(true);
    });
  };

  private tell(title: string, error: string) {
    if (!this.getOptions().quiet) toast.error(title, error);
  }

  private async run(flag: Flag | null, load: () => Promise<void>, fail: (text: string) => void) {
    const { filter, failureText = '加载失败，请稍后重试' } = this.getOptions();
    // A list that waits from its start isn't drawn a second time.
    if (flag && !this.view[flag]) this.change({ [flag]: true });
    const loading = load();
    const { generation } = this;
    try {
      await loading;
      return true;
    } catch (error) {
      if (filter !== this.getOptions().filter) return false;
      const text = getErrorMessage(error, failureText);
      if (generation !== this.generation) {
        // A later load counts by now, but whoever pulled waits for an answer.
        if (flag === 'refreshing') this.tell('刷新失败', text);
        return false;
      }
      if (filter !== this.shownFilter) this.change({ items: [], total: undefined });
      fail(text);
      return false;
    } finally {
      // A later load of the first page ends the waiting for those before it.
      if (generation === this.generation) this.change(flag === 'loadingMore' ? MORE_ENDED : ENDED);
    }
  }

  private readonly loadFirstPage = () => this.loadPages(1, false);

  /** A silent load keeps the rows below its own. */
  private async loadPages(count: number, silent: boolean) {
    const generation = ++this.generation;
    // Whatever a next page on its way brings is dropped, so it needn't hold off the one after this load.
    if (this.view.loadingMore) this.change({ loadingMore: false });
    const { filter, pageSize } = this.getOptions();
    const pages = await this.changes.fetch(() => {
      const { fetchPage } = this.getOptions();
      const numbers = Array.from({ length: count }, (_, index) => index + 1);
      return Promise.all(numbers.map((number) => fetchPage(number, pageSize, silent)));
    });
    if (generation !== this.generation) return;
    const loaded = this.withNew(
      [],
      pages.flatMap(({ list }) => list),
    );
    const { hasMore, total } = pages[count - 1];
    const rest = silent && hasMore ? this.listBelow(loaded) : [];
    const items = [...loaded, ...rest];
    this.shownFilter = filter;
    if (rest.length === 0) {
      this.lastPage = count;
      this.change({ items, hasMore, total, moreError: null, error: null });
      return;
    }
    // Where rows have gone, those that follow have moved up into pages that were loaded before. Of those
    // that went from further down only the total tells.
    const { items: last, total: lastTotal = 0 } = this.view;
    const gone = Math.max(0, last.length - items.length, total ? lastTotal - total : 0);
    this.lastPage = Math.max(count, this.lastPage - Math.ceil(gone / pageSize));
    this.change({ items, total, moreError: null, error: null });
  }

  private readonly loadNextPage = async () => {
    const generation = this.generation;
    const page = this.lastPage + 1;
    const { list, hasMore, total } = await this.changes.fetch(() => {
      const { fetchPage, pageSize } = this.getOptions();
      return fetchPage(page, pageSize, true);
    });
    // A silent reload may have put the list back to its first page meanwhile.
    if (generation !== this.generation || page !== this.lastPage + 1) return;
    this.lastPage = page;
    const { items, total: lastTotal = 0 } = this.view;
    this.change({ items: this.withNew(items, list), hasMore, total });
    // Rows have gone meanwhile: others have moved up from this page into one that was loaded before.
    if (total !== undefined && total < lastTotal) this.catchUp(true);
  };

  /** The rows below the place where newly loaded ones meet those that show. */
  private listBelow(loaded: Item[]): Item[] {
    const { getItemKey } = this.getOptions();
    if (!getItemKey) return [];
    const { items } = this.view;
    const shownKeys = items.map(getItemKey);
    const loadedKeys = loaded.map(getItemKey);
    const meeting = loadedKeys.filter((key) => shownKeys.includes(key)).pop();
    if (meeting === undefined) return [];
    const below = items.slice(shownKeys.indexOf(meeting) + 1);
    return below.filter((item) => !loadedKeys.includes(getItemKey(item)));
  }

  /** What comes again brings its new values to its old place. */
  private withNew(items: Item[], list: Item[]): Item[] {
    const { getItemKey } = this.getOptions();
    if (!getItemKey) return [...items, ...list];
    return [...new Map([...items, ...list].map((item) => [getItemKey(item), item])).values()];
  }

  private change(change: Partial<PagedListView<Item>>) {
    this.view = { ...this.view, ...change };
    this.show(this.view);
  }
}

const MORE_ENDED = { loadingMore: false };
const ENDED = { initialLoading: false, refreshing: false };
