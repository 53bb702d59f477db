/*
 * Lets the user pick one to five stars, built as a group of radio buttons so that screen readers
 * announce a single choice. It keeps no state: the parent holds the rating and passes it back
 * after `onChange`.
 */
import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';

interface InteractiveStarRatingProps {
  rating: number;
  onChange: (rating: number) => void;
}

export function InteractiveStarRating({ rating, onChange }: InteractiveStarRatingProps) {
  // With a rating of 3, stars 1 to 3 are coloured but only the third counts as checked, since a
  // radio group has one answer. A rating of 0 colours and checks none.
  return (
    <View aria-label="满意值" role="radiogroup" style={styles.row}>
      {STARS.map((star) => (
        <PressArea
          aria-checked={star === rating}
          aria-label={`${star}星`}
          key={star}
          onPress={() => onChange(star)}
          role="radio"
          style={styles.star}
        >
          <Icon color={star <= rating ? '#FF7D00' : '#D9D9D9'} filled icon={Star} size={24} />
        </PressArea>
      ))}
    </View>
  );
}

const STARS = [1, 2, 3, 4, 5];

const styles = StyleSheet.create({
  row: { maxWidth: '100%', flexDirection: 'row' },
  // Closer together where letters are large, or the last one would be cut off.
  star: { width: 30, flexShrink: 1, alignItems: 'center', paddingVertical: 10 },
});
