import { useDeferredValue, useMemo, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { HtmlPage } from '@/platform/web-view';
import { MEASURING_SCRIPT } from './measuring-script';
import { makePage } from './page';
import { readHeight } from './read-height';

interface RichTextProps {
  /** Markup or plain text, as the server has it. */
  content?: string | null;
  /** Height of the markup's page until it has told its own. */
  defaultHeight?: number;
  /** Style rules that come after the page's own. */
  extraCSS?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A description from the server, as tall as what it says. */
export function RichText({
  content,
  defaultHeight = 200,
  extraCSS,
  style,
  textStyle,
}: RichTextProps) {
  if (!content) return null;
  const isMarkup = content.includes('<') && content.includes('>');
  return (
    <View style={[styles.container, style]}>
      {isMarkup ? (
        <MarkupPage
          defaultHeight={defaultHeight}
          extraCSS={extraCSS}
          // A new page for new markup: it starts at the default height and reports its own anew.
          key={`${defaultHeight} ${content}`}
          markup={content}
        />
      ) : (
        <Text style={[styles.text, textStyle]}>{content}</Text>
      )}
    </View>
  );
}

interface MarkupPageProps {
  markup: string;
  defaultHeight: number;
  extraCSS?: string;
}

function MarkupPage({ markup, defaultHeight, extraCSS }: MarkupPageProps) {
  const [height, setHeight] = useState(defaultHeight);
  const html = useMemo(() => makePage(markup, extraCSS), [markup, extraCSS]);
  // In the browser such a page takes long to begin, and what stands around it can be read before.
  const isDue = useDeferredValue(true, false);
  const receive = (message: string) => setHeight((current) => readHeight(message) ?? current);
  return (
    <View style={[styles.page, { height }]}>
      {isDue && <HtmlPage html={html} onMessage={receive} script={MEASURING_SCRIPT} />}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { backgroundColor: 'transparent' },
  page: { width: '100%', overflow: 'hidden' },
  text: { color: '#333', fontSize: 14, lineHeight: 24 },
});
