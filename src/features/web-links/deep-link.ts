import { router } from 'expo-router';

const ALLOWED_PAGES = ['/chat-demo', '/region-picker'];
const ALLOWED_PREFIXES = ['/user/', '/pilot/', '/profile/', '/news/', '/demo/'];
const KEPT_PARAMETERS = ['id', 'from', 'type', 'tab', 'authToken'];
const LONGEST_VALUE = 256;

interface DeepLinkTarget {
  page: string;
  params: Map<string, string>;
}

/** Opens the page that an app link names, when it is an allowed one; tells whether it did. */
export function handleDeepLink(url: string): boolean {
  const target = parseURL(url);
  if (!target) return false;
  try {
    // Goes back to the page where it is open already: a second set of tabs would lie on the first.
    router.dismissTo(`${target.page}${buildQueryString(target.params)}`);
    return true;
  } catch (error) {
    // The query stays out of the log: it may hold an authToken.
    console.warn('[DeepLink] 导航失败:', target.page, error);
    return false;
  }
}

export function parseURL(url: string): DeepLinkTarget | null {
  const query = new URLSearchParams(url.split('?')[1] ?? '');
  const page = query.get('page');
  if (!page) return null;
  const normalised = normalizePath(page);
  return isAllowed(normalised) ? { page: normalised, params: filterParams(query) } : null;
}

function normalizePath(page: string): string {
  // Whatever an escaped "?" or "#" would bring along is dropped with it.
  const [path] = decodeFully(page).split(/[?#]/);
  const segments: string[] = [];
  for (const segment of path.split('/')) {
    if (segment === '..') segments.pop();
    else if (segment !== '' && segment !== '.') segments.push(segment);
  }
  return `/${segments.join('/')}`;
}

function decodeFully(text: string): string {
  try {
    const decoded = decodeURIComponent(text);
    return decoded === text ? text : decodeFully(decoded);
  } catch {
    return text;
  }
}

function isAllowed(page: string): boolean {
  return ALLOWED_PAGES.includes(page) || ALLOWED_PREFIXES.some((prefix) => page.startsWith(prefix));
}

function filterParams(query: URLSearchParams): Map<string, string> {
  const params = new Map<string, string>();
  for (const [name, value] of query) {
    if (KEPT_PARAMETERS.includes(name)) params.set(name, value.slice(0, LONGEST_VALUE));
  }
  return params;
}

function buildQueryString(params: Map<string, string>): string {
  return params.size === 0 ? '' : `?${new URLSearchParams([...params])}`;
}
