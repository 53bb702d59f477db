/** What the small script in the app's pages tells, beside the texts that the pages send. */
interface PageNews {
  /** The page has just begun. */
  starts: boolean;
  title: string;
  path: string;
  /** Where a press would lead. */
  link: string;
}

/** Any page can send anything. */
export function readPageNews(message: unknown): PageNews {
  const { starts, title, path, link } = Object(message) as Record<string, unknown>;
  const toText = (value: unknown) => (typeof value === 'string' ? value : '');
  return { starts: starts === true, title: toText(title), path: toText(path), link: toText(link) };
}
