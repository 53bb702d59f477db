import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useAppWidth } from '@/platform/app-frame';
import type { ContentOf } from '@/platform/im';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { Overlay } from '../../core/overlay';
import { useChatContext } from '../chat-context';
import { getPreviewSize } from './preview-size';

/** The picture of a pressed message, on black over everything. */
export function PreviewImage() {
  const isVisible = useChatContext((chat) => chat.imagePreviewVisible);
  const data = useChatContext((chat) => chat.imagePreviewData);
  const setVisible = useChatContext((chat) => chat.setImagePreviewVisible);
  const setData = useChatContext((chat) => chat.setImagePreviewData);

  // Closing empties the data, but the picture is still to be seen while it fades.
  const [shown, setShown] = useState(data);
  if (isVisible && shown !== data) setShown(data);
  const { url = '', width = 0, height = 0 } = shown;

  function close() {
    setVisible(false);
    setData({});
  }

  return (
    <Overlay
      animationType="fade"
      isVisible={isVisible}
      label="图片预览"
      onClose={close}
      style={styles.ground}
      tone="dark"
    >
      {/* A tap anywhere closes it; this is the one for keys and screen readers. */}
      <PressArea aria-label="关闭图片预览" onPress={close} pressedOpacity={1}>
        <WholePicture height={height} url={url} width={width} />
      </PressArea>
    </Overlay>
  );
}

function WholePicture(image: ContentOf<'image'>) {
  const window = { width: useAppWidth(), height: useWindowDimensions().height };
  return (
    <Picture
      accessibilityLabel="图片"
      contentFit="contain"
      source={image.url}
      style={getPreviewSize(image, window)}
    />
  );
}

const styles = StyleSheet.create({
  ground: {
    // Also beside the app's column, where the layer would else only dim the page.
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: 0,
    backgroundColor: '#000000',
  },
});
