/*
 * The part that demo1 and demo2 share for talking with demo3. It sends messages and counter steps
 * under the name of its page and shows the latest message and count from usePageEvents.
 */
import { CounterCard } from './counter-card';
import { DemoButtons } from './demo-buttons';
import { DemoCard } from './demo-card';
import { DemoText } from './demo-text';
import { usePageEvents } from './use-page-events';

export function TalkWithDemo3({ page }: { page: 'demo1' | 'demo2' }) {
  // Only the last message is shown; for an empty list at(-1) is undefined and the empty text
  // appears.
  const { messages, sendMessage, counter, countUp } = usePageEvents(page);
  return (
    <>
      <DemoCard title="EventBus 跨页面通信">
        <DemoButtons
          buttons={[
            { title: '发送消息', onPress: () => sendMessage(`来自 ${page} 的消息`) },
            { title: '计数器 +1', onPress: countUp },
          ]}
        />
      </DemoCard>
      <DemoCard title="来自 demo3 的消息">
        <DemoText emptyText="暂无消息" text={messages.at(-1)?.message} />
      </DemoCard>
      <CounterCard count={counter} title="来自 demo3 的计数器" />
    </>
  );
}
