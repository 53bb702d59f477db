/*
 * Draws the one form that serves both for adding and for changing a quote template. useQuoteForm
 * gets the kind, the id and the initial values and owns the texts, the ladder and the save; the
 * component binds fields to it and sends each edit back as a small change. The kind of work
 * decides which rows appear, so it is settled before anything else.
 */
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { StyleSheet, Text, View } from 'react-native';
import { KeyboardScroll } from '@/platform/keyboard-scroll';
import type { PilotQuote } from '@/services/api/pilot-quote';
import { TextField } from '@/ui/form/text-field';
import { Heading } from '@/ui/heading';
import { Icon } from '@/ui/icon';
import { o } from '@/ui/order-tokens';
import { BottomBar } from '@/ui/page-frame/bottom-bar';
import { HeroPage } from '@/ui/page-frame/hero-page';
import { PillButton } from '@/ui/pill-button';
import { PressArea } from '@/ui/press-area';
import { SectionCard } from '@/ui/section-card';
import { pageText } from '@/ui/text-styles';
import { layout, spacing } from '@/ui/theme';
import { RangeRow, TextRow } from './form-rows';
import { LadderPriceRow } from './ladder-price-row';
import { parseNum } from './parse-num';
import { findQuoteType, LIFTING } from './quote-types';
import { useQuoteForm } from './use-quote-form';

interface QuoteFormPageProps {
  title: string;
  /** As the page's address has it. */
  quoteType?: string;
  /** The template to change; none for a new one. */
  id?: string;
  /**
   * What the fields start with. It can come without an id, as from an edit address that lacks one,
   * and saving then makes a new template.
   */
  initial?: PilotQuote;
}

export function QuoteFormPage({ title, quoteType, id, initial }: QuoteFormPageProps) {
  // With || a kind of 0 falls back to lifting, just as a missing or unreadable one does: "3" gives
  // 3, while "0x1" gives undefined and so lifting.
  const type = parseNum(quoteType) || LIFTING.quoteType;
  const quote = useQuoteForm(type, id, initial);
  // change takes only the fields that differ, as in change({ name }), and the others keep their
  // texts.
  const { form, change, submitting } = quote;
  // What the template applies to is named by its kind: 适用作物 for 1, 适用清洗材质 for 3. A kind that is
  // unknown or has no such label gets no row for it.
  const cropLabel = findQuoteType(type)?.cropLabel;

  // The height and distance rows belong to lifting alone. The save button lies outside the
  // scrolled area, so it stays in view however many steps are added; while a save runs it is
  // disabled and reads 保存中....
  return (
    <HeroPage sheetColor={o.pageBg} title={title}>
      <KeyboardScroll
        bottomOffset={spacing.lg}
        bounces={false}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        style={styles.area}
        tools
      >
        <SectionCard style={styles.card}>
          <View>
            <TextRow onChange={(name) => change({ name })} title="模板名称" value={form.name} />
            {cropLabel && (
              <TextRow
                onChange={(cropName) => change({ cropName })}
                title={cropLabel}
                value={form.cropName}
              />
            )}
            {type === LIFTING.quoteType && (
              <>
                <RangeRow
                  end={form.heightEnd}
                  onEndChange={(heightEnd) => change({ heightEnd })}
                  onStartChange={(heightStart) => change({ heightStart })}
                  start={form.heightStart}
                  title="高低落差"
                  unit="米"
                />
                <RangeRow
                  end={form.distEnd}
                  onEndChange={(distEnd) => change({ distEnd })}
                  onStartChange={(distStart) => change({ distStart })}
                  start={form.distStart}
                  title="运距"
                  unit="公里"
                />
              </>
            )}
          </View>
          <View style={styles.divider} />
          <Heading title="阶梯报价" />
          {form.ladder.map((row, index) => (
            <LadderPriceRow
              index={index}
              // biome-ignore lint/suspicious/noArrayIndexKey: rows never change their places.
              key={index}
              onChange={(field, text) => quote.updateLadder(index, field, text)}
              row={row}
            />
          ))}
          <PressArea onPress={quote.addLadder} style={styles.add}>
            <Icon color={o.link} icon={CirclePlus} size={18} />
            <Text style={styles.addText}>添加更多阶梯价格</Text>
          </PressArea>
          <View style={styles.divider} />
          <Heading title="备注" />
          <TextField
            label="备注"
            multiline
            onChangeText={(remark) => change({ remark })}
            placeholder="非必填"
            value={form.remark}
          />
        </SectionCard>
      </KeyboardScroll>
      <BottomBar>
        <PillButton
          blockedOpacity={0.6}
          disabled={submitting}
          onPress={quote.handleSave}
          title={submitting ? '保存中...' : '保存'}
        />
      </BottomBar>
    </HeroPage>
  );
}

/**
 * The add button gets the height of the smallest touch target, since its icon of 18 and one line
 * of text would make it too low to hit with ease.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { padding: o.pagePadding },
  card: { gap: spacing.md, paddingTop: spacing.xs },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: o.borderStrong },
  add: {
    minHeight: layout.minTouchTarget,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
  },
  addText: { ...pageText.label, color: o.link },
});
