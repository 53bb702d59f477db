import { Text, View } from 'react-native';
import { CaacButton } from '@/features/exam/kit/caac-button';
import { s } from '@/features/exam/kit/caac-styles';
import { QuestionCard } from '@/features/exam/question/question-card';
import type { ExamStageResult } from '@/services/api/caac';
import { ListEmptyState } from '@/ui/list-empty-state';

interface PaperBrowserProps {
  questions: ExamStageResult['questions'];
  index: number;
  onMove: (index: number) => void;
}

/** Steps through judged questions. */
export function PaperBrowser({ questions, index, onMove }: PaperBrowserProps) {
  const shown = questions.at(index);
  if (!shown) return <ListEmptyState emptyText="该科目没有错题" />;
  const { question, answer } = shown;
  return (
    <>
      <Text style={s.muted}>{`第 ${index + 1} / ${questions.length} 题`}</Text>
      <QuestionCard
        disabled
        question={question}
        result={{ ...answer, inWrongBook: false }}
        selected={answer.selectedLabel}
      />
      <View style={s.row}>
        <View style={s.flex}>
          <CaacButton
            disabled={index === 0}
            label="上一题"
            onPress={() => onMove(index - 1)}
            secondary
          />
        </View>
        <View style={s.flex}>
          <CaacButton
            disabled={index === questions.length - 1}
            label="下一题"
            onPress={() => onMove(index + 1)}
          />
        </View>
      </View>
    </>
  );
}
