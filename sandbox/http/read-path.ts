/** The decoded path of a request. */
export function readPath(url = '/'): string {
  const [path] = url.split('?');
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
}
