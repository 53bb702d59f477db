/*
 * Shows one question out of a judged list, with its place and the buttons to its neighbours. The
 * caller holds the index and the list; a step only asks for a new index through onMove.
 */
import { Text } from 'react-native';
import { s } from '@/features/exam/kit/caac-styles';
import { QuestionCard } from '@/features/exam/question/question-card';
import { QuestionSteps } from '@/features/exam/question/question-steps';
import type { ExamStageResult } from '@/services/api/caac';
import { ListEmptyState } from '@/ui/list-empty-state';

interface PaperBrowserProps {
  questions: ExamStageResult['questions'];
  index: number;
  onMove: (index: number) => void;
}

/** Steps through judged questions. */
export function PaperBrowser({ questions, index, onMove }: PaperBrowserProps) {
  // An empty list or an index past the end gives undefined, and so the empty text. A negative
  // index would count from the end.
  const shown = questions.at(index);
  if (!shown) return <ListEmptyState emptyText="该科目没有错题" />;
  // The card below gets a copy of the answer with inWrongBook set to false, which leaves out the
  // note about the wrong-question book.
  const { question, answer } = shown;
  return (
    <>
      <Text style={s.muted}>{`第 ${index + 1} / ${questions.length} 题`}</Text>
      <QuestionCard question={question} result={{ ...answer, inWrongBook: false }} />
      <QuestionSteps count={questions.length} index={index} onMove={onMove} />
    </>
  );
}
