/*
 * Lists the price templates as cards, first agri, then transport, then highAlt, or shows NoQuotes
 * when all three lists are empty. Each list is mapped on its own, so the index handed to CardItem
 * starts at 0 again for each kind.
 */
import { StyleSheet, View } from 'react-native';
import type { PilotHomepage } from '@/services/api/pilot-homepage';
import { CardItem } from './card-item';
import { NoQuotes } from './no-quotes';

type QuoteSectionProps = Partial<
  Pick<PilotHomepage, 'quoteAgri' | 'quoteTransport' | 'quoteHighAlt'>
>;

/** The pilot's price templates, by kind of work. */
export function QuoteSection({
  quoteAgri = [],
  quoteTransport = [],
  quoteHighAlt = [],
}: QuoteSectionProps) {
  if (quoteAgri.length + quoteTransport.length + quoteHighAlt.length === 0) return <NoQuotes />;
  // The three lists are separate arrays to React, so an id needs to be unique only within its own
  // kind.
  return (
    <View style={styles.cards}>
      {quoteAgri.map((quote, index) => (
        <CardItem index={index} item={quote} key={quote.id} type="agri" />
      ))}
      {quoteTransport.map((quote, index) => (
        <CardItem index={index} item={quote} key={quote.id} type="transport" />
      ))}
      {quoteHighAlt.map((quote, index) => (
        <CardItem index={index} item={quote} key={quote.id} type="highAlt" />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: 10 } });
