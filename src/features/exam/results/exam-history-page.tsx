/*
 * Lists the failed papers page by page, and each row opens its paper by examId. useCaacPages
 * supplies the page, its offset and the state of the request, which goes on to RemoteState with
 * refresh as the retry. The pager sets the offset, and the same offset is the screen's scrollKey,
 * so that key changes with the page.
 */
import { Text } from 'react-native';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { caacRoute } from '@/features/exam/caac-route';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { s } from '@/features/exam/kit/caac-styles';
import { ListPager } from '@/features/exam/kit/list-pager';
import { RemoteState } from '@/features/exam/kit/remote-state';
import { useCaacApi } from '@/features/exam/use-caac-api';
import { useCaacPages } from '@/features/exam/use-caac-pages';
import { ListEmptyState } from '@/ui/list-empty-state';
import { FailedPaperRow } from './failed-paper-row';

/** The papers that the person has finished and failed. */
export function ExamHistoryPage() {
  // page can be missing, so the rows, the empty text and the pager each check for it. The empty
  // text needs a total of 0, which a missing page doesn't have.
  const { page, offset, setOffset, refresh, ...state } = useCaacPages(
    useCaacApi().failedExams,
    'learning',
  );
  const open = useOpenOnce();
  return (
    <CaacScreen loading={state.loading} scrollKey={offset} title="未通过试卷">
      <Text style={s.muted}>
        仅保留完成全部科目后未通过的试卷；中途退出和已通过考试不在此记录。
      </Text>
      <RemoteState {...state} retry={refresh} />
      {page?.list.map((paper) => (
        <FailedPaperRow
          key={paper.examId}
          onPress={() => open(caacRoute('exam-paper', { examId: paper.examId }))}
          paper={paper}
        />
      ))}
      {page?.total === 0 && <ListEmptyState emptyText="暂无未通过试卷" />}
      {page && <ListPager offset={offset} onChange={setOffset} total={page.total} />}
    </CaacScreen>
  );
}
