import { Text } from 'react-native';

/** The blank app that the figures are measured against. */
export default function Blank() {
  return <Text>空白</Text>;
}
