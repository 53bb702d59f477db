/*
 * Shows one dashboard value as an estimate, a row for each bank and a row for each topic.
 * `RemoteState` gets the loading and failure state whether or not there is data, while the cards
 * depend on the data alone, so they can stay in view during a refresh or beside an error.
 */
import { Text } from 'react-native';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { caacRoute } from '@/features/exam/caac-route';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { s } from '@/features/exam/kit/caac-styles';
import { RemoteState } from '@/features/exam/kit/remote-state';
import { useCaacDashboard } from '@/features/exam/use-caac-dashboard';
import { EstimateCard } from './estimate-card';
import { ProgressRow } from './progress-row';
import { TopicRows } from './topic-rows';

/** The chance to pass, and how far the person has come in all banks and topics. */
export function ProgressPage() {
  const { data: dashboard, refresh, ...state } = useCaacDashboard();
  const open = useOpenOnce();
  return (
    <CaacScreen loading={state.loading} title="练题进度">
      <RemoteState {...state} retry={refresh} />
      {dashboard && (
        <>
          <EstimateCard estimate={dashboard.estimate} />
          {dashboard.banks.map((progress) => (
            <ProgressRow
              key={progress.bank}
              onPress={() => {
                const { bank } = progress;
                // The special bank leads to its list of topics, another one straight into
                // practice: `theory` opens `sequential` with the bank `theory`.
                open(caacRoute(bank === 'special' ? 'topics' : 'sequential', { bank }));
              }}
              progress={progress}
            />
          ))}
          <Text role="heading" style={s.heading}>
            专项学习进度
          </Text>
          <TopicRows topics={dashboard.categories} />
          <Text style={s.muted}>
            进度按练过的不同题目计数，重复作答不会增加已练题数。错题移出后仍保留学习记录。
          </Text>
        </>
      )}
    </CaacScreen>
  );
}
