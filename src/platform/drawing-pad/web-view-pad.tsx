import { useImperativeHandle, useRef, useState } from 'react';
import { WebView } from 'react-native-webview';
import type { DrawingPadProps } from './drawing-pad-props';
import { makePadPage } from './pad-page';

const ANSWER_MS = 5000;

/** Phones have no canvas outside of a web view. It fills the box around it. */
export function DrawingPad({ ref, onBegin, onClear, ...settings }: DrawingPadProps) {
  const view = useRef<WebView>(null);
  const [source] = useState(() => ({ html: makePadPage(settings) }));
  const [turn, setTurn] = useState(0);
  /** What waits for the answer of each question, by its number. */
  const questions = useRef<((answer: unknown) => void)[]>([]);

  const run = (script: string) => view.current?.injectJavaScript(`${script}; true;`);

  function ask(question: string) {
    return new Promise<unknown>((resolve, reject) => {
      const number = questions.current.push(resolve) - 1;
      run(`tell({ number: ${number}, answer: ${question} })`);
      setTimeout(() => reject(new Error('The pad gives no answer')), ANSWER_MS);
    });
  }

  useImperativeHandle(ref, () => ({
    clear: () => run('pad.clear()'),
    undo: () => run('pad.undo()'),
    read: async () => String(await ask('pad.read()')),
    isEmpty: async () => Boolean(await ask('pad.isEmpty()')),
  }));

  function receive(message: string) {
    const { event, number, answer } = JSON.parse(message);
    if (event === 'begin') onBegin();
    else if (event === 'clear') onClear();
    else questions.current[number]?.(answer);
  }

  /** The system may end a web view to get its memory; a new one is empty. */
  function startAnew() {
    setTurn(turn + 1);
    onClear();
  }

  return (
    <WebView
      bounces={false}
      key={turn}
      onContentProcessDidTerminate={startAnew}
      onMessage={({ nativeEvent }) => receive(nativeEvent.data)}
      onRenderProcessGone={startAnew}
      overScrollMode="never"
      ref={view}
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      source={source}
      textInteractionEnabled={false}
    />
  );
}
