import { type StyleProp, Text, type TextStyle } from 'react-native';
import { pageText } from './text-styles';

interface HeadingProps {
  title: string;
  style?: StyleProp<TextStyle>;
}

/** What a page, a card or a group of rows is called. */
export function Heading({ title, style }: HeadingProps) {
  return (
    <Text role="heading" style={[pageText.title, style]}>
      {title}
    </Text>
  );
}
