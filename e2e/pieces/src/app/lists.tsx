import { FlatList, Text } from 'react-native';

const ROWS = Array.from({ length: 2000 }, (_, index) => `第 ${index + 1} 行`);

export default function Lists() {
  return <FlatList data={ROWS} renderItem={({ item }) => <Text role="listitem">{item}</Text>} />;
}
