/** Opens the site's root at once at the page that it would lead to: a redirect draws everything twice. */
export function startAt(getPath: () => string) {
  const { pathname, search } = window.location;
  if (pathname === '/' && search === '') window.history.replaceState(null, '', getPath());
}
