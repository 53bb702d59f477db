/*
 * Shows a quoted picture scaled to a small size, or the translated word for a picture while the
 * original isn't there.
 */
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { type MessageModel, TUITranslateService, TYPES } from '@/platform/im';
import { Picture } from '@/ui/picture';
import { computeSkeletonSize } from '../../core/compute-skeleton-size';

interface QuotedImageProps {
  /** Missing where it hasn't been loaded. */
  originalMessage: MessageModel | undefined;
  quotedTextStyle: StyleProp<TextStyle>;
  maxWidth?: number;
}

/**
 * `maxWidth` bounds the height too: it is passed for both limits. Left out, both are 0.
 */
export function QuotedImage({ originalMessage, quotedTextStyle, maxWidth = 0 }: QuotedImageProps) {
  const name = TUITranslateService.t('Chat.IMAGE');
  // The same word labels the picture for screen readers below.
  if (originalMessage?.type !== TYPES.MSG_IMAGE) return <Text style={quotedTextStyle}>{name}</Text>;
  const { url, width, height } = originalMessage.getMessageContent();
  return (
    <Picture
      accessibilityLabel={name}
      contentFit="contain"
      source={url}
      style={computeSkeletonSize(width, height, maxWidth, maxWidth)}
    />
  );
}
