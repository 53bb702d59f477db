/*
 * Lists the pilot's quote templates for one kind of work at a time and leads to adding, changing
 * and deleting them. The chosen kind is the only state held here; useQuoteTemplates turns it into
 * the list, its load state and the question before a deletion. Adding hands on just the kind,
 * while editing sends the template's values through the route.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { toIdString } from '@/core/http';
import { useProfileNav } from '@/core/navigation/use-screen-nav';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { ListEmptyState } from '@/ui/list-empty-state';
import { PageLoading } from '@/ui/loading';
import { o } from '@/ui/order-tokens';
import { BottomBar } from '@/ui/page-frame/bottom-bar';
import { HeroPage } from '@/ui/page-frame/hero-page';
import { PillButton } from '@/ui/pill-button';
import { mapToTemplate, toEditParams } from './quote-template';
import { QuoteTemplateCard } from './quote-template-card';
import { QuoteTypeChips } from './quote-type-chips';
import { LIFTING, quoteTypeLabel } from './quote-types';
import { useQuoteTemplates } from './use-quote-templates';

export function JobQuotePage() {
  const [quoteType, setQuoteType] = useState(LIFTING.quoteType);
  // A list that isn't there reads as empty, so the code below can count it. Loading is asked for
  // first and the error goes to ListEmptyState, so neither a running nor a failed load reads as
  // having no templates.
  const { quotes = [], loading, error, reload, askToRemove } = useQuoteTemplates(quoteType);
  const nav = useProfileNav();

  // Tracking gets the kind's label and the route its number: kind 3 is tracked as
  // high_altitude_cleaning.
  function add() {
    trackEventData(AnalyticsEvent.MyJobQuoteAd, { quote_type: quoteTypeLabel(quoteType) });
    nav.pushWithParams('jobQuoteAdd', { quoteType });
  }

  // The bottom bar stands outside the three states, so a template can be added while the list
  // loads, is empty or has failed. Ids can be numbers or texts, so a deletion passes them on as
  // text: 7 goes as '7'.
  return (
    <HeroPage sheetColor={o.pageBg} title="作业报价">
      <QuoteTypeChips onSelect={setQuoteType} selected={quoteType} />
      {loading ? (
        <PageLoading />
      ) : quotes.length === 0 ? (
        <ListEmptyState
          emptyText="暂无报价模板"
          error={error}
          onRetry={reload}
          style={error && styles.failure}
        />
      ) : (
        <ScrollView
          bounces={false}
          contentContainerStyle={styles.cards}
          // Each kind of work begins at its top.
          key={quoteType}
          showsVerticalScrollIndicator={false}
          style={styles.area}
        >
          {quotes.map((quote, index) => (
            <QuoteTemplateCard
              index={index}
              key={quote.id}
              onDelete={() => askToRemove(toIdString(quote.id))}
              onEdit={() => nav.pushWithParams('jobQuoteEdit', toEditParams(quote))}
              template={mapToTemplate(quote)}
            />
          ))}
        </ScrollView>
      )}
      <BottomBar>
        <PillButton icon={Plus} onPress={add} title="新增报价模板" />
      </BottomBar>
    </HeroPage>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  // Above the toast, which stands in the middle.
  failure: { justifyContent: 'flex-start' },
  cards: { gap: o.cardGap, padding: o.pagePadding, paddingTop: 0 },
});
