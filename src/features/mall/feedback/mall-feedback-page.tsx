/*
 * A form for reporting a missing brand or model. Choosing a type reveals its fields, and on each
 * render the texts are turned into the exact data to send, whose validation enables the button.
 * Sending goes through useSubmission: a failure shows its message and keeps the form, while a
 * success is tracked, confirmed in an alert and only then reported as done.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { getErrorText } from '@/core/http';
import { configureEaseInEaseOut } from '@/features/mall/layout-animation';
import { useSubmission } from '@/hooks/use-submission';
import { showAlert } from '@/platform/alert';
import { KeyboardScroll } from '@/platform/keyboard-scroll';
import { getTextGrowth } from '@/platform/text-growth';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { submitFeedback, validateFeedbackSubmitParams } from '@/services/api/feedback';
import { Chip } from '@/ui/chip';
import { FieldLabel } from '@/ui/form/field-label';
import { TextField } from '@/ui/form/text-field';
import { BarPage } from '@/ui/page-frame/bar-page';
import { BottomBar } from '@/ui/page-frame/bottom-bar';
import { PillButton } from '@/ui/pill-button';
import { SectionCard } from '@/ui/section-card';
import { pageText } from '@/ui/text-styles';
import { layout, spacing } from '@/ui/theme';

/**
 * The keys are what the request carries as feedbackType, and their order here is the order of the
 * chips.
 */
const TYPES = {
  missing_brand: {
    title: '没有找到品牌',
    intro: '填写你想寻找的品牌，确认核实后，我们会在第一时间补充至机库',
  },
  missing_model: {
    title: '没有找到机型',
    intro: '填写您想寻找的机型名称，能帮助我们解决准确查找它！',
  },
} as const;

type FeedbackType = keyof typeof TYPES;

const NO_TEXTS = { brandName: '', modelName: '', extraDesc: '' };
const MAX_EXTRA_LENGTH = 500;

/** Tells the platform what its catalogue lacks. */
export function MallFeedbackPage() {
  // Undefined until a chip is pressed; fields and button are absent until then.
  const [type, setType] = useState<FeedbackType>();
  const [texts, setTexts] = useState(NO_TEXTS);
  // Needed besides submitting, because the submission goes on until the notice is confirmed.
  // Meanwhile this ends the busy look and keeps the button disabled.
  const [sent, setSent] = useState(false);
  const { submitting, submit } = useSubmission(send);
  const feedback = type && toFeedback(type, texts);
  // The validation gives something truthy when a text is wrong or missing. It sees trimmed texts,
  // so spaces alone count as empty.
  const ready = feedback && !validateFeedbackSubmitParams(feedback);

  function choose(next: FeedbackType) {
    // Comes before the state changes, since a layout animation applies to the next layout after it
    // is configured.
    configureEaseInEaseOut(250);
    setType(next);
    // Both types share these texts, so without the reset a brand name typed for one would show up
    // under the other.
    setTexts(NO_TEXTS);
  }

  // Builds a handler for one field. It starts from the last texts rather than the rendered ones,
  // so writes that follow closely don't undo each other.
  const write = (name: keyof typeof NO_TEXTS) => (text: string) =>
    setTexts((last) => ({ ...last, [name]: text }));

  async function send() {
    // False tells useSubmission that the form isn't done, here as after a failed request, and the
    // user can try again.
    if (!feedback) return false;
    try {
      await submitFeedback(feedback);
    } catch (error) {
      showAlert('提示', getErrorText(error, '提交失败，请重试'));
      return false;
    }
    // Reached only after the request has succeeded, so failed attempts aren't tracked. A missing
    // brand has no modelName, so its extra description goes out as the content.
    trackEventData(AnalyticsEvent.MallBrandFeedbackSubmit, {
      brand_name: feedback.brandName,
      content: feedback.modelName ?? feedback.extraDesc,
    });
    setSent(true);
    // Resolves when the button of the notice is pressed. Returning true earlier would end the
    // submission, and with it the page, while the notice is still open.
    await new Promise<void>((onPress) => {
      showAlert('提示', '反馈提交成功', [{ text: '确定', onPress }]);
    });
    return true;
  }

  // The counter shows the untrimmed length, as maxLength limits what is typed: 大田 reads 2/500, and
  // added spaces count.
  return (
    <BarPage title="我要反馈">
      <KeyboardScroll
        bottomOffset={20}
        contentContainerStyle={styles.content}
        style={styles.area}
        tools
      >
        <Text style={styles.intro}>{type ? TYPES[type].intro : '选择你想反馈的问题点'}</Text>
        <View aria-label="问题点" role="radiogroup" style={styles.types}>
          {Object.entries(TYPES).map(([key, { title }]) => (
            <Chip
              chosen={key === type}
              key={key}
              onPress={() => choose(key as FeedbackType)}
              style={styles.type}
              title={title}
            />
          ))}
        </View>
        {type && (
          <SectionCard style={styles.card}>
            <View style={styles.field}>
              <FieldLabel required title="品牌名称" />
              <TextField
                label="品牌名称"
                maxLength={50}
                onChangeText={write('brandName')}
                placeholder="请输入品牌名称"
                value={texts.brandName}
              />
            </View>
            {type === 'missing_model' ? (
              <View style={styles.field}>
                <FieldLabel required title="机型名称" />
                <TextField
                  label="机型名称"
                  maxLength={100}
                  onChangeText={write('modelName')}
                  placeholder="请输入机型名称"
                  value={texts.modelName}
                />
              </View>
            ) : (
              <View style={styles.field}>
                <FieldLabel title="补充说明" />
                <TextField
                  label="补充说明"
                  maxLength={MAX_EXTRA_LENGTH}
                  multiline
                  onChangeText={write('extraDesc')}
                  placeholder="如有其他信息可在此补充（选填）"
                  value={texts.extraDesc}
                />
                <Text style={styles.count}>{`${texts.extraDesc.length}/${MAX_EXTRA_LENGTH}`}</Text>
              </View>
            )}
          </SectionCard>
        )}
      </KeyboardScroll>
      {type && (
        <BottomBar>
          <PillButton
            blockedOpacity={0.5}
            busy={submitting && !sent}
            disabled={!ready || sent}
            onPress={submit}
            title="提交反馈"
          />
        </BottomBar>
      )}
    </BarPage>
  );
}

/**
 * Keeps only the fields of the chosen type: ' 禾翎 ' and ' T60 ' become a brandName 禾翎 and a
 * modelName T60, with no extraDesc. An extra description left empty is still sent, as an empty
 * text.
 */
function toFeedback(feedbackType: FeedbackType, texts: typeof NO_TEXTS) {
  const brandName = texts.brandName.trim();
  return feedbackType === 'missing_model'
    ? { feedbackType, brandName, modelName: texts.modelName.trim() }
    : { feedbackType, brandName, extraDesc: texts.extraDesc.trim() };
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { gap: spacing.md, padding: layout.pagePadding },
  // As high as the longest of them, or the choice would move under the finger.
  intro: { ...pageText.secondary, minHeight: 2 * pageText.secondary.lineHeight * getTextGrowth() },
  types: { flexDirection: 'row', gap: spacing.sm },
  type: { flex: 1 },
  card: { gap: spacing.md },
  field: { gap: spacing.xs },
  count: { ...pageText.footnote, textAlign: 'right' },
});
