import {
  PixelRatio,
  Platform,
  StyleSheet,
  type TextInputProps,
  type TextProps,
  type TextStyle,
} from 'react-native';
import { MAX_TEXT_GROWTH } from '../text-growth';

const toolkit = require('react-native');
const { Text, TextInput } = toolkit;

/**
 * For all texts and fields, those of libraries too, but not for `Animated.Text`. React heeds no
 * `defaultProps` any more, so the toolkit hands out the components below in place of its own. A text
 * within another one doesn't take over its lower limit.
 */
export function limitTextGrowth() {
  Object.defineProperty(toolkit, 'Text', { value: LimitedText });
  Object.defineProperty(toolkit, 'TextInput', { value: Object.assign(LimitedInput, TextInput) });
}

function LimitedText({ maxFontSizeMultiplier, style, ...props }: TextProps) {
  const limit = maxFontSizeMultiplier ?? MAX_TEXT_GROWTH;
  return (
    <Text
      {...props}
      maxFontSizeMultiplier={limit}
      style={props.allowFontScaling === false ? style : limitLines(style, limit)}
    />
  );
}

function LimitedInput(props: TextInputProps) {
  return <TextInput maxFontSizeMultiplier={MAX_TEXT_GROWTH} {...props} />;
}

/** Android limits the letters, but not the height of their lines. */
function limitLines(style: TextProps['style'], limit: number): TextProps['style'] {
  const growth = PixelRatio.getFontScale();
  if (Platform.OS !== 'android' || growth <= limit) return style;
  const { lineHeight }: TextStyle = StyleSheet.flatten(style) ?? {};
  return lineHeight ? [style, { lineHeight: (lineHeight * limit) / growth }] : style;
}
