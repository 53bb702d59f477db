/*
 * Draws a message's bubble: its look by direction and type, the element that fits its type, the
 * time, and the flash of a highlighted message. The time lies over the content instead of
 * following it, so elements made of text get an invisible spacer as their child, and the others
 * make room through the styles of their type. A copy takes no presses and has no flash.
 */
import { memo, type Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type MessageModel, TYPES } from '@/platform/im';
import { palette } from '@/ui/theme';
import { isIOS } from '../../core/is-ios';
import { getBubbleCorners } from '../elements/bubble-corners';
import { FaceElement } from '../elements/face-element';
import { FileElement } from '../elements/file-element';
import { CustomElement, MergeElement, VoiceElement } from '../elements/fixed-text-elements';
import { ImageElement } from '../elements/image-element';
import { TextElement } from '../elements/text-element';
import { VideoElement } from '../elements/video-element';
import { BubbleFlash } from './bubble-flash';
import { MessageTime, TimeSpace } from './message-time';

interface MessageContentProps {
  message: MessageModel;
  isJoinedMessage?: boolean;
  /** Laid over the bubble's own look. */
  messageContentStyle?: StyleProp<ViewStyle>;
  /** A copy over the real one: nothing in it can be played or pressed. */
  isCopy?: boolean;
  /**
   * The message row measures the bubble through this to place the actions.
   */
  ref?: Ref<View>;
}

/** The bubble. */
export const MessageContent = memo(
  ({
    message,
    isJoinedMessage = false,
    messageContentStyle,
    isCopy = false,
    ref,
  }: MessageContentProps) => {
    const corners = getBubbleCorners(message.flow, isJoinedMessage);
    // Later styles win, so the order matters: the look of a type replaces the padding and
    // background of its direction, and the caller's style comes last. A received picture still
    // keeps its border, since the media look sets none.
    return (
      <View
        ref={ref}
        style={[
          styles.bubble,
          message.flow === 'in' ? styles.received : styles.own,
          corners,
          LOOKS[message.type],
          isCopy && styles.copy,
          messageContentStyle,
        ]}
      >
        <Content isCopy={isCopy} isJoinedMessage={isJoinedMessage} message={message} />
        <MessageTime message={message} />
        {isCopy ? null : <BubbleFlash corners={corners} messageID={message.ID} />}
      </View>
    );
  },
);

function Content({
  message,
  isJoinedMessage,
  isCopy,
}: Required<Pick<MessageContentProps, 'message' | 'isJoinedMessage' | 'isCopy'>>) {
  const { flow } = message;
  // Only elements that end in text take this. Its width is reserved in the last line, and when it
  // doesn't fit there it wraps and opens a new line for the time.
  const timeSpace = <TimeSpace flow={flow} />;
  switch (message.type) {
    case TYPES.MSG_TEXT:
      return <TextElement data={message.getMessageContent()}>{timeSpace}</TextElement>;
    case TYPES.MSG_FACE:
      return <FaceElement data={message.getMessageContent()} />;
    case TYPES.MSG_IMAGE:
      return (
        <ImageElement
          data={message.getMessageContent()}
          flow={flow}
          isJoinedMessage={isJoinedMessage}
        />
      );
    case TYPES.MSG_VIDEO:
      return (
        <VideoElement
          data={message.getMessageContent()}
          flow={flow}
          isCopy={isCopy}
          isJoinedMessage={isJoinedMessage}
        />
      );
    case TYPES.MSG_FILE:
      return <FileElement data={message.getMessageContent()} />;
    case TYPES.MSG_AUDIO:
      return <VoiceElement data="[Voice]">{timeSpace}</VoiceElement>;
    case TYPES.MSG_CUSTOM:
      return <CustomElement data="[Custom Message]">{timeSpace}</CustomElement>;
    case TYPES.MSG_MERGER:
      return <MergeElement data="[Chat History]">{timeSpace}</MergeElement>;
    // A type without a case still gets the spacer, so its bubble is wide enough for the time
    // alone.
    default:
      return timeSpace;
  }
}

const styles = StyleSheet.create({
  bubble: { minHeight: 33, paddingHorizontal: 16, paddingVertical: 8 },
  received: { borderWidth: 1, borderColor: '#ECEBEB', backgroundColor: palette.white },
  own: { backgroundColor: '#F2F7FF' },
  copy: { pointerEvents: 'none' },
});

/**
 * Without padding the picture reaches the edges of the bubble, and the hidden overflow cuts it to
 * the rounded corners.
 */
const MEDIA: ViewStyle = {
  // A very small or flat picture still has room for the time.
  minWidth: 64,
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
  paddingHorizontal: 0,
  paddingVertical: 0,
  backgroundColor: '#F2F7FF',
};

/**
 * Types that are missing here give undefined, which a style list ignores. For a face, the time
 * takes 16 of line height above a bottom offset of 8, so it reaches up to 24 at normal text size,
 * and the padding of 28 leaves 4 between them.
 */
const LOOKS: { readonly [Type in MessageModel['type']]?: ViewStyle } = {
  text: { minWidth: isIOS ? 120 : undefined },
  // The time stands below.
  face: { paddingBottom: 28 },
  image: MEDIA,
  video: MEDIA,
  file: { minWidth: 150, paddingHorizontal: 8 },
};
