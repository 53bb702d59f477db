/*
 * Shows the ordered service: its picture, title and price, and below them the chosen specs in up
 * to two texts. The formatters derive title, specs and amount from `detail`, and a general order
 * picture stands in when the service has no usable one.
 */
import { StyleSheet, Text, View } from 'react-native';
import { formatCustomSpecs, getServiceTitle } from '@/features/order-fulfilment/order-formatters';
import type { DroneOrderDetail } from '@/services/api/drone-order';
import { formatAmountYuan } from '@/ui/formats';
import { resolveImageUrl } from '@/ui/image-url';
import { orderImages } from '@/ui/images/order';
import { o } from '@/ui/order-tokens';
import { Picture } from '@/ui/picture';
import { SectionCard } from '@/ui/section-card';
import { pageText } from '@/ui/text-styles';

interface ServiceCardProps {
  detail: DroneOrderDetail;
  /**
   * Hides the amount only; the rest of the card stays the same.
   */
  showPrice: boolean;
}

/** What was ordered, and how much of it. */
export function ServiceCard({ detail, showPrice }: ServiceCardProps) {
  // Either text may be empty and is then left out. The ternaries below matter: `primary && …`
  // would put an empty string straight into a `View`, while React Native wants strings inside a
  // `Text`.
  const { primary, meta } = formatCustomSpecs(detail.customSpecsSnap);
  return (
    <SectionCard style={styles.card}>
      <Picture
        contentFit="cover"
        source={resolveImageUrl(detail.iconUrl) || orderImages.serviceThumb}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text style={pageText.footnote}>服务项目</Text>
        <View style={styles.head}>
          <Text numberOfLines={3} style={styles.title}>
            {getServiceTitle(detail)}
          </Text>
          {showPrice && <Text style={styles.price}>{formatAmountYuan(detail.amount)}</Text>}
        </View>
        {primary ? <Text style={styles.primary}>{primary}</Text> : null}
        {meta ? <Text style={pageText.caption}>{meta}</Text> : null}
      </View>
    </SectionCard>
  );
}

/**
 * The title takes the width that the price leaves and wraps up to three lines, so a long title
 * does not push the price off the card.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12 },
  picture: { width: 84, height: 84, borderRadius: 10, backgroundColor: o.placeholder },
  texts: { flex: 1, gap: 2 },
  head: { flexDirection: 'row', gap: 12 },
  title: { ...pageText.title, flex: 1 },
  price: { ...pageText.title, fontWeight: '700' },
  primary: { ...pageText.label, marginTop: 2 },
});
