import { Text } from 'react-native';
import { settings } from '@/core/settings';
export default function Index() {
  return <Text>你好 {settings.apiUrl}</Text>;
}
