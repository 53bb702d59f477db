/*
 * Draws the sheet of things that can be sent from the phone: pictures, a new photo, a new video or
 * a file, with a cancel row below. A press on an entry calls the picker of that name from the chat
 * context and hands it `closeToolbox`, so the picker decides when the sheet goes. The cancel row
 * and the overlay call `closeToolbox` themselves.
 */
import Camera from 'lucide-react-native/icons/camera';
import Folder from 'lucide-react-native/icons/folder';
import ImageIcon from 'lucide-react-native/icons/image';
import Video from 'lucide-react-native/icons/video';
import { StyleSheet, Text, View } from 'react-native';
import { TUITranslateService } from '@/platform/im';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { palette } from '@/ui/theme';
import { CHAT_BLUE } from '../../core/chat-blue';
import { Overlay } from '../../core/overlay';
import { useChatContext } from '../chat-context';
import type { CloseToolbox } from '../chat-state-fields';

interface MessageToolboxProps {
  /**
   * Separate from `opacity`: the sheet can stay open and yet not be seen.
   */
  isVisible: boolean;
  /** 0 while a picker lies over the open sheet. */
  opacity: 0 | 1;
  closeToolbox: CloseToolbox;
}

/**
 * `closeToolbox` is wrapped in both places, so that it is called without arguments and never
 * receives a press event. The line between entries is drawn at the top of a row, which is why the
 * first one, at place 0, has none.
 */
export function MessageToolbox({ isVisible, opacity, closeToolbox }: MessageToolboxProps) {
  return (
    <Overlay
      isVisible={isVisible}
      label={TUITranslateService.t('Conversation.MORE')}
      onClose={() => closeToolbox()}
      style={[styles.bottom, { opacity }]}
    >
      <View style={styles.entries}>
        {ENTRIES.map((entry, place) => (
          <ToolboxEntry
            closeToolbox={closeToolbox}
            entry={entry}
            hasLine={place > 0}
            key={entry.text}
          />
        ))}
      </View>
      <PressArea
        onPress={() => closeToolbox()}
        pressedColor={palette.gray100}
        style={[styles.row, styles.cancel]}
      >
        <Text style={[styles.text, styles.bold]}>{TUITranslateService.t('Common.CANCEL')}</Text>
      </PressArea>
    </Overlay>
  );
}

interface ToolboxEntryProps {
  /**
   * Taken from the table itself, so that `pick` stays one of the four picker names.
   */
  entry: (typeof ENTRIES)[number];
  hasLine: boolean;
  closeToolbox: CloseToolbox;
}

/** The picker that it opens closes the sheet, each phone in its own way. */
function ToolboxEntry({ entry, hasLine, closeToolbox }: ToolboxEntryProps) {
  // Selects just the one function that this row needs, not the whole chat state.
  const pick = useChatContext((chat) => chat[entry.pick]);
  return (
    <PressArea
      onPress={() => pick(closeToolbox)}
      pressedColor={palette.gray300}
      style={[styles.row, styles.entry, hasLine && styles.line]}
    >
      <View style={styles.icon}>
        <Icon color={CHAT_BLUE} icon={entry.icon} size={22} />
      </View>
      <Text style={styles.text}>{TUITranslateService.t(entry.text)}</Text>
    </PressArea>
  );
}

/**
 * Rows appear in this order. `pick` must name a function of the chat state, and `as const` keeps
 * these names literal so that the lookup in `ToolboxEntry` is type-checked. `text` is a
 * translation key, translated at drawing, and also the row's React key, so it must be unique.
 */
const ENTRIES = [
  { icon: ImageIcon, text: 'Chat.ALBUM', pick: 'pickPicture' },
  { icon: Camera, text: 'Chat.TAKE_PHOTO', pick: 'takePhoto' },
  { icon: Video, text: 'Chat.RECORD_VIDEO', pick: 'recordVideo' },
  { icon: Folder, text: 'Chat.SELECT_FILE', pick: 'pickFile' },
] as const;

/**
 * `overflow: 'hidden'` on the entries cuts the pressed colour of the first and last row to the
 * round corners.
 */
const styles = StyleSheet.create({
  bottom: {
    justifyContent: 'flex-end',
    gap: 12,
    marginBottom: 20,
    paddingHorizontal: 16,
    paddingBottom: 34,
  },
  entries: { overflow: 'hidden', borderRadius: 10, backgroundColor: palette.gray200 },
  row: { height: 56, flexDirection: 'row', alignItems: 'center' },
  entry: { gap: 12, paddingHorizontal: 20 },
  line: { borderTopWidth: 1, borderTopColor: palette.white },
  icon: { width: 26, height: 21, alignItems: 'center', justifyContent: 'center' },
  text: { color: CHAT_BLUE, fontSize: 17 },
  cancel: { justifyContent: 'center', borderRadius: 14, backgroundColor: palette.white },
  bold: { fontWeight: '700' },
});
