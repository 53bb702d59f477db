import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { readPageNews } from './page-news';
import { requestPage } from './request-page';
import type { PageNotice, WebPageProps } from './web-page-props';

/** The server has answered. How much of the page has come since, the browser doesn't tell. */
const ANSWERED_PROGRESS = 0.5;

/**
 * A page of the web, in a frame. The browser tells of a frame only that it has loaded, even when
 * nothing came, so each page is requested before it shows; the rest is told by the page itself.
 */
export function WebPage({
  ref,
  uri,
  headers,
  greeting,
  isOwnPage,
  mayFilm,
  ...events
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [wanted, setWanted] = useState({ turn: 0, url: uri, headers });
  const [shown, setShown] = useState<typeof wanted>();

  function tell({ event, detail }: PageNotice, origin: string) {
    frame.current?.contentWindow?.postMessage({ event, detail }, origin);
  }
  useImperativeHandle(ref, () => ({ tell }));

  const show = useEffectEvent(async (page: typeof wanted, signal: AbortSignal) => {
    events.onLoadStart();
    events.onNavigationStateChange({ url: page.url, title: '' });
    const status = await requestPage({ ...page, isOwnPage: isOwnPage(page.url), signal });
    if (signal.aborted) return;
    if (status === undefined) events.onError();
    else if (status >= 400) events.onHttpError(status);
    else events.onLoadProgress(ANSWERED_PROGRESS);
    setShown(page);
  });
  useEffect(() => {
    const leaving = new AbortController();
    show(wanted, leaving.signal);
    return () => leaving.abort();
  }, [wanted]);

  const receive = useEffectEvent(({ source, origin, data }: MessageEvent<unknown>) => {
    if (!source || source !== frame.current?.contentWindow) return;
    if (typeof data === 'string') {
      events.onMessage(data, origin);
      return;
    }
    const { starts, title, path, link } = readPageNews(data);
    if (starts && greeting && isOwnPage(origin)) tell(greeting, origin);
    if (title) events.onNavigationStateChange({ url: origin + path, title });
    if (link && events.onNavigate(link)) {
      setWanted(({ turn }) => ({ turn: turn + 1, url: link, headers: undefined }));
    }
  });
  useLayoutEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  if (!shown) return null;
  return (
    <iframe
      // Also on the host to which its server sends the frame on.
      allow={mayFilm ? 'camera *; microphone *' : undefined}
      // A new frame for each page: one that goes on would add to the history of the whole window.
      key={shown.turn}
      onLoad={events.onLoadEnd}
      ref={frame}
      // Everything that pages do, but they can't lead the whole window elsewhere.
      sandbox="allow-scripts allow-same-origin allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-downloads"
      src={shown.url}
      style={FRAME_STYLE}
      title="网页"
    />
  );
}

const FRAME_STYLE = { width: '100%', height: '100%', border: 0 };
