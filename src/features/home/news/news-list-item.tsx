import { Text } from 'react-native';
import { PressArea } from '@/ui/press-area';

interface NewsListItemProps {
  title: string;
  /** Ready texts. */
  views: string;
  timeAgo: string;
  /** Stored path or address; empty without a picture. */
  coverImage: string;
  onPress: () => void;
}

export function NewsListItem({ title, onPress }: NewsListItemProps) {
  return (
    <PressArea onPress={onPress}>
      <Text>{title}</Text>
    </PressArea>
  );
}
