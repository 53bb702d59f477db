/*
 * Turns the address of the exam trainer into one of its pages. The raw parameters are first
 * reduced to known values, then the table `PAGES` renders the page for the feature. Person,
 * feature and parameters together form the key of the rendered page, so a change in one of them
 * discards its state and mounts it afresh.
 */
import { useFocusEffect } from 'expo-router';
import { Fragment, type ReactNode, useCallback, useState } from 'react';
import { Text, View } from 'react-native';
import { goBack } from '@/core/navigation/go-back';
import { useRouteParams } from '@/core/navigation/use-route-params';
import type { Bank, PracticeMode } from '@/services/api/caac';
import { getActiveRole, userModel } from '@/session';
import { BANKS } from './bank-names';
import { type CaacFeature, isCaacFeature } from './caac-features';
import { CoursePlayerPage } from './courses/course-player-page';
import { CourseVideosPage } from './courses/course-videos-page';
import { CoursesPage } from './courses/courses-page';
import { CaacButton } from './kit/caac-button';
import { CaacScreen } from './kit/caac-screen';
import { s } from './kit/caac-styles';
import { MockExamPage } from './mock/mock-exam-page';
import { CollectionPage } from './overview/collection-page';
import { ProgressPage } from './overview/progress-page';
import { TopicsPage } from './overview/topics-page';
import { PracticePage } from './practice/practice-page';
import { ExamHistoryPage } from './results/exam-history-page';
import { ExamPaperPage } from './results/exam-paper-page';
import { VoicePacksPage } from './sounds/voice-packs-page';

/**
 * The modes that an address may ask for; another value means "normal".
 */
const BOOKS: readonly PracticeMode[] = ['wrong', 'difficult'];

interface PageParams {
  bank: Bank;
  categoryId?: string;
  mode: PracticeMode;
  questionId?: string;
  chapterId?: string;
  videoId?: string;
  examId?: string;
}

/**
 * Serves both practice features, which differ here only in how their bank is chosen.
 */
const renderPractice = ({ bank, categoryId, mode, questionId }: PageParams) => (
  <PracticePage bank={bank} categoryId={categoryId} mode={mode} questionId={questionId} />
);

/**
 * The record type demands an entry for each feature, so a new one doesn't compile until it has a
 * page. Pages that need an id get an empty string when the address has none.
 */
const PAGES: Record<CaacFeature, (params: PageParams) => ReactNode> = {
  courses: () => <CoursesPage />,
  'course-videos': ({ chapterId = '' }) => <CourseVideosPage chapterId={chapterId} />,
  'course-player': ({ videoId = '' }) => <CoursePlayerPage videoId={videoId} />,
  sequential: renderPractice,
  comprehensive: renderPractice,
  progress: () => <ProgressPage />,
  topics: () => <TopicsPage />,
  mistakes: ({ bank }) => <CollectionPage initialBank={bank} mode="wrong" />,
  difficult: ({ bank }) => <CollectionPage initialBank={bank} mode="difficult" />,
  'voice-packs': () => <VoicePacksPage />,
  mock: () => <MockExamPage />,
  'exam-history': () => <ExamHistoryPage />,
  'exam-paper': ({ examId = '' }) => <ExamPaperPage examId={examId} />,
};

/** The page of the exam trainer that the address names. */
export function CaacFeaturePage() {
  // `ids` is whatever else the address holds. It goes into the key too, so a new `questionId`
  // alone restarts the page.
  const { feature, bank, mode, ...ids } = useRouteParams<'/caac/[feature]'>();
  const person = usePerson();
  // Must come after the hooks, which have to run on every render, and before the lookup in
  // `PAGES`, which needs a known feature.
  if (!isCaacFeature(feature)) return <UnknownFeature />;

  // The comprehensive feature ignores the bank in the address: "?bank=special" still gives
  // "comprehensive". Elsewhere an unknown or absent bank becomes "theory".
  const params: PageParams = {
    ...ids,
    bank: feature === 'comprehensive' ? feature : (BANKS.find((name) => name === bank) ?? 'theory'),
    mode: BOOKS.find((name) => name === mode) ?? 'normal',
  };
  // Whoever else is there, or whatever else is asked for, begins anew.
  const key = JSON.stringify([person, feature, params]);
  return <Fragment key={key}>{PAGES[feature](params)}</Fragment>;
}

/** Whose the page is: somebody else may have logged in while another page lay over it. */
function usePerson(): string {
  const [person, setPerson] = useState(getPerson);
  // The empty dependency list keeps the callback the same, as `useFocusEffect` runs again whenever
  // it changes. Setting an equal string changes nothing, so the same person finds the page as it
  // was.
  useFocusEffect(useCallback(() => setPerson(getPerson()), []));
  return person;
}

/**
 * The role is part of it: the same user in another role counts as somebody else.
 */
const getPerson = () => `${getActiveRole()}:${userModel.userId}`;

function UnknownFeature() {
  return (
    <CaacScreen title="CAAC考试">
      <View style={s.card}>
        <Text role="heading" style={s.heading}>
          暂未找到该学习功能
        </Text>
        <CaacButton label="返回" onPress={goBack} />
      </View>
    </CaacScreen>
  );
}
