/*
 * Serves made-up posts page by page after a delay of half a second, in the result shape that paged
 * lists read.
 */
import { type PageResult, toPageResult } from '@/services/api/paging';

export interface DemoPost {
  id: number;
  title: string;
  body: string;
}

const ANSWER_MS = 500;
const POST_COUNT = 1;

/** Pages of made-up posts, as slow as a server. */
export async function fetchDemoPostsPage(
  pageNum: number,
  pageSize: number,
): Promise<PageResult<DemoPost>> {
  await new Promise((done) => setTimeout(done, ANSWER_MS));
  // Pages count from 1. With one post and a size of 10, page 1 spans 0 to 1 and holds one item;
  // page 2 starts at 10 but ends at 1, and the clamp turns -9 into an empty list.
  const start = (pageNum - 1) * pageSize;
  const end = Math.min(start + pageSize, POST_COUNT);
  const list = Array.from({ length: Math.max(end - start, 0) }, (_, index) => ({
    id: start + index + 1,
    title: `示例文章 #${start + index + 1}`,
    body: `这是第 ${pageNum} 页的第 ${index + 1} 条数据，用于演示下拉刷新与上拉加载。`,
  }));
  return toPageResult({ list, total: POST_COUNT }, pageNum, pageSize);
}
