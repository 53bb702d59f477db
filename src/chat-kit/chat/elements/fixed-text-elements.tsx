import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { elementText } from './element-text';

interface FixedTextElementProps {
  data: string;
  /** Follows on the last line. */
  children?: ReactNode;
}

/** Names a kind of message that the chat can't show yet. */
function FixedTextElement({ data, children }: FixedTextElementProps) {
  return (
    <Text style={elementText}>
      {data}
      {children}
    </Text>
  );
}

export {
  FixedTextElement as CustomElement,
  FixedTextElement as MergeElement,
  FixedTextElement as VoiceElement,
};
