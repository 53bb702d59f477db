import type { Fields } from './api-router';
import { readCount } from './fields';

const MAX_PAGE_SIZE = 50;

/** The page of the rows that a call asks for, as every paged endpoint answers it. */
export function cutPage<Row>(rows: readonly Row[], { pageNum, pageSize }: Fields) {
  const size = Math.min(readCount(pageSize, 10), MAX_PAGE_SIZE);
  const end = readCount(pageNum, 1) * size;
  return { list: rows.slice(end - size, end), total: rows.length };
}
