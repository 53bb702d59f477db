import { Text } from 'react-native';
import type { ContentOf } from '@/platform/im';

export function GroupTipElement({ data }: { data: ContentOf<'tip'> }) {
  return <Text>{data.text}</Text>;
}
