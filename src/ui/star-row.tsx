/*
 * Draws five stars, of which those numbered up to the rating are filled, and gives the same count
 * as the spoken label.
 */
import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';
import { Icon } from './icon';

interface StarRowProps {
  /** Stars beyond this stay empty. */
  rating: number;
  size: number;
  color: string;
  emptyColor: string;
  /** Draws the empty ones as full shapes too. */
  emptyFilled?: boolean;
}

export function StarRow({ rating, size, color, emptyColor, emptyFilled = false }: StarRowProps) {
  // Only whole stars count: 4.8 gives 4, anything below 1 gives none, and ratings above 5 stop at
  // 5.
  const filled = STARS.filter((star) => star <= rating).length;
  return (
    <View accessible aria-label={`评分 ${filled} 星`} role="img" style={styles.row}>
      {STARS.map((star) => (
        <Icon
          color={star <= rating ? color : emptyColor}
          filled={star <= rating || emptyFilled}
          icon={Star}
          key={star}
          size={size}
        />
      ))}
    </View>
  );
}

const STARS = [1, 2, 3, 4, 5];

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 2 } });
