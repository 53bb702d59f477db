import { useLayoutEffect, useMemo, useRef } from 'react';
import { isWebAddress } from '@/platform/in-app-browser';
import { headScript } from './head-script';
import type { HtmlPageProps } from './html-page-props';
import { readPageNews } from './page-news';
import { runWhenRead } from './run-when-read';

/**
 * Without a base of its own, links would lead to paths of this site. With it, paths lead nowhere: the
 * browser would show an empty page in place of this one.
 */
const BASE = '<base href="about:srcdoc">';

const FRAME_SCRIPT = (followLink: string) => `
  window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, '*') };
  document.addEventListener('click', (event) => {
    const link = event.target.closest('a, area');
    if (!link) return;
    event.preventDefault();
    if (/^(https?|about):/.test(link.href)) ${followLink};
  }, true);`;

/** Any other way on would use up a press of the browser's back button. */
const GO_ON = 'location.replace(link.href)';
const TELL = "parent.postMessage({ link: link.href }, '*')";

/** A page of foreign markup. It reaches nothing of the app, and can only send it texts. */
export function HtmlPage({ html, script, onMessage, onLink }: HtmlPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const tellsLinks = onLink !== undefined;
  const page = useMemo(() => {
    const own = FRAME_SCRIPT(tellsLinks ? TELL : GO_ON) + runWhenRead(script);
    return html.replace('<head>', (head) => head + BASE + headScript(own, tellsLinks));
  }, [html, script, tellsLinks]);

  // Before the browser draws, or the page's first message could come too early.
  useLayoutEffect(() => {
    const receive = ({ source, data }: MessageEvent<unknown>) => {
      if (source !== frame.current?.contentWindow) return;
      if (typeof data === 'string') {
        onMessage(data);
        return;
      }
      const { link } = readPageNews(data);
      if (isWebAddress(link)) onLink?.(link);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [onMessage, onLink]);

  return (
    <iframe
      ref={frame}
      referrerPolicy="no-referrer"
      sandbox="allow-scripts"
      scrolling="no"
      srcDoc={page}
      style={FRAME_STYLE}
      title="图文介绍"
    />
  );
}

const FRAME_STYLE = { width: '100%', height: '100%', border: 0 };
