import { router } from 'expo-router';
import { useState } from 'react';
import { createRouteResult } from '@/core/navigation/route-result';
import { commonRoutes } from '@/core/navigation/routes';
import { useSingleRun } from '@/ui/use-single-run';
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
  const { run } = useSingleRun();
  const [answer, setAnswer] = useState<Demo2Answer>();
  const uploads = useUploadDemo();

  async function openDemo2() {
    const { id, completion } = createRouteResult<Demo2Answer>();
    setAnswer(undefined);
    router.push({
      pathname: commonRoutes.demo2,
      params: { resultId: id, fromValue: '来自 demo1 的初始值' },
    });
    // Fails when demo 2 closes without an answer.
    await completion.then(setAnswer, () => {});
  }

  return (
    <DemoScreen title="demo1（传参+回传+EventBus）">
      <DemoButtons buttons={[{ title: '打开 demo2', onPress: () => run(openDemo2), main: true }]} />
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
