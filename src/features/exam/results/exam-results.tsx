/*
 * Shows the outcome of an exam and, if it has stages, lets the reader go through their questions.
 * The chosen stage, the filter and the index live here, and together they decide the list that
 * PaperBrowser receives and the place in it. The index counts within the filtered list, so a
 * change of stage or filter must set it back to 0. The counts beside the filter come from the
 * stage itself and stay the same when it is switched.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CaacButton } from '@/features/exam/kit/caac-button';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { s } from '@/features/exam/kit/caac-styles';
import type { ExamResult } from '@/services/api/caac';
import { Tabs } from '@/ui/tabs/tabs';
import { spacing } from '@/ui/theme';
import { ExamOutcome } from './exam-outcome';
import { nameStage } from './name-stage';
import { PaperBrowser } from './paper-browser';
import { WrongFilter } from './wrong-filter';

interface ExamResultsProps {
  result: ExamResult;
  onBack: () => void;
}

/** How an exam has ended, and each of its questions. */
export function ExamResults({ result, onBack }: ExamResultsProps) {
  const [stageIndex, setStageIndex] = useState(0);
  const [onlyWrong, setOnlyWrong] = useState(false);
  const [index, setIndex] = useState(0);
  // Where the tabs begin, measured because the outcome above them grows with the number of stages.
  // It is 0 until the first layout.
  const [tabsTop, setTabsTop] = useState(0);

  const { stages } = result;
  // Undefined for a paper without stages, and then the tabs, the filter and the browser are all
  // left out.
  const stage = stages.at(stageIndex);
  // Goes by correct alone, so unanswered questions count as wrong when theirs is false: of the
  // answers A, B and '' where A is right, two remain.
  const isShown = ({ answer }: { answer: { correct: boolean } }) => !onlyWrong || !answer.correct;

  return (
    <CaacScreen onBack={onBack} scrollKey={index} scrollTop={tabsTop} title="模拟考试结果">
      <ExamOutcome result={result} />
      {stage && (
        <>
          <View onLayout={({ nativeEvent }) => setTabsTop(nativeEvent.layout.y)}>
            <Tabs
              activeKey={stageIndex}
              onChange={(chosen) => {
                setStageIndex(chosen);
                // An index of 2 kept from a longer stage would lie past the end of one with two
                // questions, and PaperBrowser would claim that nothing is wrong there.
                setIndex(0);
              }}
              tabs={stages.map((one, key) => ({ key, label: nameStage(one) }))}
            />
            <View style={[s.between, styles.row]}>
              <Text style={[s.muted, s.flex]}>
                {`答对 ${stage.correct} 题 · 未答 ${stage.unanswered} 题`}
              </Text>
              <WrongFilter
                checked={onlyWrong}
                onChange={(checked) => {
                  setOnlyWrong(checked);
                  // Places shift with the filter: the second question of three may be the first of
                  // the wrong ones.
                  setIndex(0);
                }}
              />
            </View>
          </View>
          <PaperBrowser
            index={index}
            onMove={setIndex}
            questions={stage.questions.filter(isShown)}
          />
        </>
      )}
      <CaacButton label="返回" onPress={onBack} secondary />
    </CaacScreen>
  );
}

// High enough for a finger, and no further from what follows than the texts need.
const styles = StyleSheet.create({ row: { marginBottom: -spacing.sm } });
