import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { commonRoutes } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { HtmlPage } from '@/platform/web-view';
import { MEASURING_SCRIPT } from '@/ui/rich-text/measuring-script';
import { makePage } from '@/ui/rich-text/page';
import { readHeight } from '@/ui/rich-text/read-height';
import { palette } from '@/ui/theme';

const FIRST_HEIGHT = 200;
const STYLE = `body { color: ${palette.black}; }`;

/** The article's markup, as tall as it needs. Its links open pages of their own. */
export function ArticleBody({ content }: { content: string }) {
  const [height, setHeight] = useState(FIRST_HEIGHT);
  const html = useMemo(() => makePage(keepInPlace(content), STYLE), [content]);
  const openOnce = useOpenOnce();
  return (
    <View style={{ height }}>
      <HtmlPage
        html={html}
        // A new view for new markup: one that goes on would add to the browser's history.
        key={html}
        onLink={(url) => openOnce(commonRoutes.webview({ url }))}
        onMessage={(text) => setHeight((last) => Math.max(last, readHeight(text) ?? 0))}
        script={MEASURING_SCRIPT}
      />
    </View>
  );
}

/** A `<meta>` can lead its page elsewhere; the tag that takes its place does nothing. */
const keepInPlace = (markup: string) => markup.replace(/<meta\b/gi, '<wbr');
