import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { o } from '@/ui/order-tokens';

const STARS = [1, 2, 3, 4, 5];

export function PilotStarRating({ rating = 0 }: { rating?: number }) {
  const filled = Math.min(Math.max(Math.round(rating), 0), STARS.length);
  return (
    <View accessible aria-label={`评分 ${filled} 星`} role="img" style={styles.row}>
      {STARS.map((star) => {
        const color = star <= filled ? o.accent : o.borderStrong;
        return <Icon color={color} filled icon={Star} key={star} size={14} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 2 } });
