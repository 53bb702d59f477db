/*
 * Lists the dashboard's topics under a fixed hint, with the loading or failure state between the
 * two; the rows need only the data, and `TopicRows` itself handles a press on them.
 */
import { Text } from 'react-native';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { s } from '@/features/exam/kit/caac-styles';
import { RemoteState } from '@/features/exam/kit/remote-state';
import { useCaacDashboard } from '@/features/exam/use-caac-dashboard';
import { TopicRows } from './topic-rows';

export function TopicsPage() {
  const { data: dashboard, refresh, ...state } = useCaacDashboard();
  return (
    <CaacScreen loading={state.loading} title="专项练习">
      <Text style={s.muted}>按大类学习，点击类目可从第一道未练题继续。</Text>
      <RemoteState {...state} retry={refresh} />
      {dashboard && <TopicRows topics={dashboard.categories} />}
    </CaacScreen>
  );
}
