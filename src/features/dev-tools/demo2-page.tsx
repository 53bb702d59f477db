/*
 * A form that starts from the fromValue param, lets it be edited and hands the result to its
 * opener while leaving. Both buttons go through the same answer function, so a cancel carries the
 * text as well and differs only in confirmed. Opening demo3 gives no answer.
 */
import { useEffect, useState } from 'react';
import { commonRoutes } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { useRouteAnswer } from '@/core/navigation/use-route-answer';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { DemoButtons } from './demo-buttons';
import { DemoCard } from './demo-card';
import { DemoInput } from './demo-input';
import { DemoScreen } from './demo-screen';
import { DemoText } from './demo-text';
import { TalkWithDemo3 } from './talk-with-demo3';

export function Demo2Page() {
  // demo3 opens this page without params, and the default then gives the input an empty string to
  // start from.
  const { fromValue = '' } = useRouteParams<'/demo2'>();
  const { answerAndLeave } = useRouteAnswer<'/demo2'>();
  const openOnce = useOpenOnce();
  const [value, setValue] = useState(fromValue);

  // useState reads fromValue on the first render only. This effect takes over a later param, which
  // also replaces whatever was typed.
  useEffect(() => setValue(fromValue), [fromValue]);

  // Only the outer spaces go: ' a b ' is answered as 'a b'.
  const answer = (confirmed: boolean) => answerAndLeave({ confirmed, value: value.trim() });

  return (
    <DemoScreen title="demo2（编辑后回传+EventBus）">
      <DemoCard title="demo1 传入的值">
        <DemoText emptyText="-" text={fromValue} />
      </DemoCard>
      <DemoCard title="输入要回传给 demo1 的值">
        <DemoInput
          hideLabel
          label="回传的值"
          onChangeText={setValue}
          placeholder="请输入..."
          value={value}
        />
      </DemoCard>
      <DemoButtons
        buttons={[
          { title: '取消', onPress: () => answer(false) },
          { title: '确认回传', onPress: () => answer(true), main: true },
        ]}
      />
      <DemoButtons
        buttons={[{ title: '打开 demo3', onPress: () => openOnce(commonRoutes.demo3) }]}
      />
      <TalkWithDemo3 page="demo2" />
    </DemoScreen>
  );
}
