/*
 * Opens demo2 with a starting value and waits for its answer, beside cards for page events, share
 * texts and picture upload. A single useUploadDemo call feeds both the pick button and UploadDemo,
 * so what the button picks appears in the cards below.
 */
import { useState } from 'react';
import { commonRoutes } from '@/core/navigation/routes';
import { useAskPage } from '@/core/navigation/use-ask-page';
import { DemoButtons } from './demo-buttons';
import { DemoCard } from './demo-card';
import { DemoScreen } from './demo-screen';
import { DemoText } from './demo-text';
import type { Demo2Answer } from './demo2-answer';
import { ShareTextDemo } from './share-text-demo';
import { TalkWithDemo3 } from './talk-with-demo3';
import { UploadDemo } from './upload-demo';
import { useUploadDemo } from './use-upload-demo';

export function Demo1Page() {
  const ask = useAskPage();
  const [answer, setAnswer] = useState<Demo2Answer>();
  const uploads = useUploadDemo();

  async function openDemo2() {
    // Clearing first keeps an earlier answer from standing there while demo2 is open. If ask
    // rejects, the card stays at its empty text.
    setAnswer(undefined);
    const params = { fromValue: '来自 demo1 的初始值' };
    // A cancel inside demo2 is an answer too: it arrives with confirmed=false and the text typed
    // so far.
    setAnswer(await ask({ pathname: commonRoutes.demo2, params }));
  }

  return (
    <DemoScreen title="demo1（传参+回传+EventBus）">
      <DemoButtons buttons={[{ title: '打开 demo2', onPress: openDemo2, main: true }]} />
      <DemoCard title="demo2 回传结果">
        <DemoText
          emptyText="尚未收到回传"
          text={answer && `confirmed=${answer.confirmed}\nvalue=${answer.value}`}
        />
      </DemoCard>
      <TalkWithDemo3 page="demo1" />
      <DemoButtons buttons={[{ title: '选择多张图片', onPress: uploads.pick, main: true }]} />
      <ShareTextDemo />
      <UploadDemo {...uploads} />
    </DemoScreen>
  );
}
