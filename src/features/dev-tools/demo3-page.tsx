/*
 * The event centre of the demo: it sends messages and counter steps and shows what its own
 * usePageEvents call has gathered. The messages become log lines in the order of the array, and
 * the button in the title line of the log clears them. The two buttons for other pages only
 * navigate and wait for no answer.
 */
import { StyleSheet, Text } from 'react-native';
import { commonRoutes } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme } from '@/ui/theme';
import { CounterCard } from './counter-card';
import { DemoButtons } from './demo-buttons';
import { DemoCard } from './demo-card';
import { DemoScreen } from './demo-screen';
import { DemoText } from './demo-text';
import type { MessageEvent } from './page-events';
import { usePageEvents } from './use-page-events';

export function Demo3Page() {
  const openOnce = useOpenOnce();
  // While messages is empty the joined log is an empty string, which makes DemoText show its empty
  // text.
  const { messages, clearMessages, sendMessage, counter, countUp } = usePageEvents('demo3');
  return (
    <DemoScreen title="demo3（EventBus 演示）">
      <DemoCard title="EventBus 跨页面通信">
        <DemoText text="demo3 作为事件中心，可以与 demo1、demo2 进行跨页面通信" />
      </DemoCard>
      <DemoCard title="打开其他页面">
        <DemoButtons
          buttons={[
            { title: '打开 demo1', onPress: () => openOnce(commonRoutes.demo1) },
            { title: '打开 demo2', onPress: () => openOnce(commonRoutes.demo2) },
          ]}
        />
      </DemoCard>
      <DemoCard title="发送事件">
        <DemoButtons
          buttons={[
            { title: '广播消息', onPress: () => sendMessage('来自 demo3 的广播消息') },
            { title: '计数器 +1', onPress: countUp },
          ]}
        />
      </DemoCard>
      <CounterCard count={counter} title="计数器" />
      <DemoCard action={<ClearButton onPress={clearMessages} />} title="消息记录">
        <DemoText emptyText="暂无消息" text={messages.map(toLogLine).join('\n')} />
      </DemoCard>
    </DemoScreen>
  );
}

/**
 * The timestamp is in milliseconds and appears as local time without a date, so lines from
 * different days look alike. A line reads like [10:20:30] demo1: 来自 demo1 的消息, with the form of
 * the time set by the locale.
 */
function toLogLine({ timestamp, from, message }: MessageEvent): string {
  return `[${new Date(timestamp).toLocaleTimeString()}] ${from}: ${message}`;
}

/**
 * The word alone is a small target, so hitSlop extends the touch area by 12 on each side without
 * changing the layout.
 */
function ClearButton({ onPress }: { onPress: () => void }) {
  return (
    <PressArea hitSlop={12} onPress={onPress}>
      <Text style={styles.clear}>清空</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  clear: { ...pageText.label, color: firstLevelTheme.accent },
});
