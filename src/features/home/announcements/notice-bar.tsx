import { Text } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { darkText } from '@/ui/text-styles';

export function NoticeBar({ message, onPress }: { message: string; onPress: () => void }) {
  return (
    <PressArea onPress={onPress}>
      <Text style={darkText.label}>{message}</Text>
    </PressArea>
  );
}
