import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';
import { goBack } from '@/core/navigation/go-back';
import { commonRoutes } from '@/core/navigation/routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { useRouteAnswer } from '@/core/navigation/use-route-answer';
import { DemoButtons } from './demo-buttons';
import { DemoCard } from './demo-card';
import { DemoInput } from './demo-input';
import { DemoScreen } from './demo-screen';
import { DemoText } from './demo-text';
import type { Demo2Answer } from './demo2-answer';
import { TalkWithDemo3 } from './talk-with-demo3';

export function Demo2Page() {
  const { resultId = '', fromValue = '' } = useLocalSearchParams<{
    resultId?: string;
    fromValue?: string;
  }>();
  const openOnce = useNavigationGuard();
  const leaveOnce = useNavigationGuard();
  const giveAnswer = useRouteAnswer<Demo2Answer>(resultId);
  const [value, setValue] = useState(fromValue);

  useEffect(() => setValue(fromValue), [fromValue]);

  function answer(confirmed: boolean) {
    giveAnswer({ confirmed, value: value.trim() });
    goBack();
  }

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
          { title: '取消', onPress: () => leaveOnce(() => answer(false)) },
          { title: '确认回传', onPress: () => leaveOnce(() => answer(true)), main: true },
        ]}
      />
      <DemoButtons
        buttons={[
          { title: '打开 demo3', onPress: () => openOnce(() => router.push(commonRoutes.demo3)) },
        ]}
      />
      <TalkWithDemo3 page="demo2" />
    </DemoScreen>
  );
}
