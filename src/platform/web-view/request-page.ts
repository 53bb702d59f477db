interface PageRequest {
  url: string;
  headers?: Record<string, string>;
  isOwnPage: boolean;
  signal: AbortSignal;
}

/** The status with which the page's server answers, if it does. Of foreign servers no browser tells it: 0. */
export async function requestPage({ url, headers, isOwnPage, signal }: PageRequest) {
  // Whoever a page is redirected to must not get its headers.
  const asked: RequestInit = isOwnPage
    ? { headers, redirect: 'manual' }
    : { method: 'HEAD', mode: 'no-cors' };
  try {
    const response = await fetch(url, { ...asked, credentials: 'omit', signal });
    response.body?.cancel();
    return response.status;
  } catch {
    return undefined;
  }
}
