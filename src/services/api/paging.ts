import { listOf, type Reader, recordOf, toNumber } from './fields';

/** What a paged list takes for a page. */
export interface PageResult<Item> {
  /** In server order. */
  list: Item[];
  hasMore: boolean;
  /** Of all pages together. When it shrinks, the list looks for rows that it has missed. */
  total?: number;
}

/** An answer that holds one page of rows, and tells how many there are in all. */
export const pageOf = <Row>(readRow: Reader<Row>) =>
  recordOf({ list: listOf(readRow), total: toNumber });

/** The common rule for more pages; one without rows is the last. Some lists go by a full page instead, and say so themselves. */
export function toPageResult<Row>(
  { list, total }: { list: Row[]; total: number },
  pageNum: number,
  pageSize: number,
): PageResult<Row> {
  return { list, hasMore: list.length > 0 && pageNum * pageSize < total };
}
