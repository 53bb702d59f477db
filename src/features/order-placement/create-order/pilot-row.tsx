/*
 * Shows the chosen pilot in a row that leads to the choice of another. When locked, the row loses
 * its arrow, is disabled and is drawn at half opacity.
 */
import UserRound from 'lucide-react-native/icons/user-round';
import { StyleSheet } from 'react-native';
import { Row } from '@/ui/form/row';
import { RowValue } from '@/ui/form/row-value';
import { resolveImageUrl } from '@/ui/image-url';
import { Picture } from '@/ui/picture';
import { firstLevelTheme } from '@/ui/theme';

interface PilotRowProps {
  /** Empty for a pilot without one. */
  name: string;
  /** Object key or address. */
  avatar: string;
  /** The user came from this pilot, who stays. */
  locked: boolean;
  onPress: () => void;
}

/**
 * The fallback word is for a pilot who came with an id but no name; a form without a pilot brings
 * its own text from NO_FLYER. An empty avatar leaves the picture out altogether.
 */
export function PilotRow({ name, avatar, locked, onPress }: PilotRowProps) {
  return (
    <Row
      arrow={!locked}
      disabled={locked}
      icon={UserRound}
      onPress={onPress}
      style={locked && styles.locked}
      title="指定飞手"
    >
      {avatar !== '' && (
        <Picture contentFit="cover" source={resolveImageUrl(avatar)} style={styles.avatar} />
      )}
      <RowValue text={name || '飞手'} />
    </Row>
  );
}

const styles = StyleSheet.create({
  locked: { opacity: 0.5 },
  avatar: {
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
});
