/**
 * Joins a page to the app that shows it. On phones the web view itself does this. In the browser the
 * app shows pages in a frame, into which it can neither run scripts nor look.
 */
export const APP_LINK_SCRIPT = `(() => {
  if (parent === window) return;
  const tell = (message) => parent.postMessage(message, '*');
  window.ReactNativeWebView = { postMessage: (text) => tell(String(text)) };

  addEventListener('message', ({ source, data }) => {
    if (source !== parent || typeof data?.event !== 'string') return;
    if (data.event === 'HYYT_APP_READY') window.__HYYT_APP__ = data.detail;
    dispatchEvent(new CustomEvent(data.event, { detail: data.detail }));
  });

  // The app decides where a link leads, as it does on phones.
  addEventListener('click', (event) => {
    const link = event.target.closest?.('a[href]');
    if (!link || event.defaultPrevented || link.getAttribute('href').startsWith('#')) return;
    event.preventDefault();
    tell({ link: link.href });
  });

  const tellTitle = () => tell({ title: document.title, path: location.pathname + location.search });
  new MutationObserver(tellTitle).observe(document.head, { childList: true, characterData: true, subtree: true });
  tell({ starts: true });
  tellTitle();
})()`;
