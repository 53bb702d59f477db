/*
 * Shows one book of questions, bank by bank and page by page, and leads from there into practice.
 * The bank chosen here shapes the request, useCaacPages holds the page and its offset, and
 * useRemoval works on that same book. Opening, removing and paging go through one guard, so a
 * press on one of them also holds back a quick second press on another.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DOUBLE_PRESS_MS, useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { BANK_NAMES, BANKS } from '@/features/exam/bank-names';
import { caacRoute } from '@/features/exam/caac-route';
import { CaacButton } from '@/features/exam/kit/caac-button';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { s } from '@/features/exam/kit/caac-styles';
import { ErrorText } from '@/features/exam/kit/error-text';
import { ListPager } from '@/features/exam/kit/list-pager';
import { RemoteState } from '@/features/exam/kit/remote-state';
import { useCaacApi } from '@/features/exam/use-caac-api';
import { useCaacPages } from '@/features/exam/use-caac-pages';
import { type Bank, PAGE_SIZE } from '@/services/api/caac';
import { ListEmptyState } from '@/ui/list-empty-state';
import { Tabs } from '@/ui/tabs/tabs';
import { spacing } from '@/ui/theme';
import { BookRow } from './book-row';
import { useRemoval } from './use-removal';

interface CollectionPageProps {
  mode: 'wrong' | 'difficult';
  /**
   * Only the first value counts: it seeds the state, and later the tabs decide.
   */
  initialBank: Bank;
}

const BOOKS = {
  wrong: {
    title: '我的错题库',
    note: '答错自动加入，答对后仍保留；可以手动移出，再次答错会重新加入。',
    empty: '当前题库还没有错题',
  },
  difficult: {
    title: '全站易错题',
    note: '按所有用户累计答错次数排序。答错概率 = 答错次数 ÷ 作答次数，重复练习也计入统计。',
    empty: '当前题库暂无答错记录',
  },
};

/**
 * Built once outside the component, as neither the keys nor the labels depend on its state.
 */
const TABS = BANKS.map((key) => ({ key, label: BANK_NAMES[key] }));

/** The questions that the person got wrong, or those that everybody gets wrong. */
export function CollectionPage({ mode, initialBank }: CollectionPageProps) {
  const api = useCaacApi();
  const [bank, setBank] = useState(initialBank);
  // The function changes with the bank or the mode but not with the offset, which comes in as an
  // argument; turning a page therefore keeps the same function.
  const fetchPage = useCallback(
    (offset: number) => api.questions({ bank, mode, offset, limit: PAGE_SIZE }),
    [api, bank, mode],
  );
  const book = useCaacPages(fetchPage, 'learning');
  const { page, offset, setOffset } = book;
  const { removingId, failure, remove, forgetFailure } = useRemoval(api, bank, book);
  const openOnce = useOpenOnce();
  // After a removal, or on the next page, another question comes under the finger: a double press would
  // reach it.
  const guard = useNavigationGuard(DOUBLE_PRESS_MS);

  const { title, note, empty } = BOOKS[mode];
  // Tabs and pager are locked during a removal, so neither bank nor offset is changed from here
  // while it runs.
  const isRemoving = Boolean(removingId);
  // The id is optional: a row gives its own, the start button none. That button wraps the call, as
  // otherwise the press event would arrive as the id.
  const practise = (questionId?: string) =>
    guard(() => openOnce(caacRoute('sequential', { bank, mode, questionId })));

  // The offset belongs to the old bank: kept at 20, it would point past the end of a bank with 5
  // questions. An old failure goes as well, since it was about a question of the bank just left.
  function changeBank(chosen: Bank) {
    setBank(chosen);
    setOffset(0);
    forgetFailure();
  }

  // Rows are numbered through the whole book: at offset 20 the first row, at place 0, is number
  // 21. The heading and list wait for a page, while tabs and messages show without one. An empty
  // book gets its own text in place of the start button.
  return (
    // A failed removal is told above the list, so the page goes back there.
    <CaacScreen
      loading={book.loading}
      scrollKey={`${bank} ${offset} ${failure.count}`}
      title={title}
    >
      <Tabs
        activeKey={bank}
        disabled={isRemoving}
        onChange={changeBank}
        styles={styles}
        tabs={TABS}
      />
      <Text style={s.muted}>{note}</Text>
      <ErrorText error={failure.text} />
      <RemoteState {...book} retry={book.refresh} />
      {page && (
        <>
          <View style={s.between}>
            <Text role="heading" style={[s.heading, s.flex]}>
              {`${BANK_NAMES[bank]}${mode === 'wrong' ? '错题库' : ''}`}
            </Text>
            <Text style={s.muted}>{`${page.total} 题`}</Text>
          </View>
          {page.total > 0 ? (
            <CaacButton label="开始练习" onPress={() => practise()} />
          ) : (
            <ListEmptyState emptyText={empty} />
          )}
          {page.list.map((question, place) => (
            <BookRow
              key={question.questionId}
              mode={mode}
              number={offset + place + 1}
              onOpen={practise}
              onRemove={(questionId) => guard(() => remove(questionId))}
              question={question}
              removingId={removingId}
            />
          ))}
          <ListPager
            disabled={isRemoving}
            offset={offset}
            onChange={(next) => guard(() => setOffset(next))}
            total={page.total}
          />
        </>
      )}
    </CaacScreen>
  );
}

// Right below the page's title.
const styles = StyleSheet.create({ bar: { marginTop: -spacing.md } });
