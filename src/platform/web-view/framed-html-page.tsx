import { useLayoutEffect, useRef } from 'react';
import type { HtmlPageProps } from './html-page-props';
import { runWhenRead } from './run-when-read';

/**
 * Without a base of its own, links would lead to paths of this site. With it, paths lead nowhere: the
 * browser would show an empty page in place of this one.
 */
const HEAD = (script: string) => `<base href="about:srcdoc"><script>
  window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, '*') };
  document.addEventListener('click', (event) => {
    const link = event.target.closest('a');
    if (!link) return;
    event.preventDefault();
    // Any other way on would use up a press of the browser's back button.
    if (/^(https?|about):/.test(link.href)) location.replace(link.href);
  }, true);
  ${runWhenRead(script)}
</script>`;

/** A page of foreign markup. It reaches nothing of the app, and can only send it texts. */
export function HtmlPage({ html, script, onMessage }: HtmlPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  // Before the browser draws, or the page's first message could come too early.
  useLayoutEffect(() => {
    const receive = ({ source, data }: MessageEvent<unknown>) => {
      if (source === frame.current?.contentWindow && typeof data === 'string') onMessage(data);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [onMessage]);

  return (
    <iframe
      ref={frame}
      referrerPolicy="no-referrer"
      sandbox="allow-scripts"
      scrolling="no"
      srcDoc={html.replace('<head>', (head) => head + HEAD(script))}
      style={FRAME_STYLE}
      title="图文介绍"
    />
  );
}

const FRAME_STYLE = { width: '100%', height: '100%', border: 0 };
