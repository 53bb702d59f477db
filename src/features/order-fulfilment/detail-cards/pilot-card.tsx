import { StyleSheet, Text, View } from 'react-native';
import type { OrderPartyInfo } from '@/services/api/drone-order';
import { resolveImageUrl } from '@/ui/image-url';
import { orderImages } from '@/ui/images/order';
import { o } from '@/ui/order-tokens';
import { Picture } from '@/ui/picture';
import { pageText } from '@/ui/text-styles';
import { ContactButtons } from './contact-buttons';
import { PilotStarRating } from './pilot-star-rating';

export function PilotCard({ pilot }: { pilot: OrderPartyInfo }) {
  const { userId, userID, nickname, avatarUrl, averageRating, loginPhone } = pilot;
  return (
    <View style={styles.row}>
      <Picture
        contentFit="cover"
        source={resolveImageUrl(avatarUrl) || orderImages.serviceThumb}
        style={styles.avatar}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={pageText.title}>
          {nickname || '飞手'}
        </Text>
        <PilotStarRating rating={averageRating} />
      </View>
      <ContactButtons phone={loginPhone} userId={userId ?? userID} who="飞手" />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: { width: 44, height: 44, borderRadius: 22, backgroundColor: o.placeholder },
  texts: { flex: 1, gap: 4 },
});
