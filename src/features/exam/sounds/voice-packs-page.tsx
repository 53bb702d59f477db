/*
 * Lists the voice packs, each row with a control that previews the pack and a radio that makes it
 * the active one. Both states come from hooks and are held as ids, which each row compares with
 * its own pack. A press goes back through `togglePreview` or `activateVoicePack`, and the changed
 * id draws the rows anew. Previewing and activating are independent, so one pack can be heard
 * while another is active.
 */
import Pause from 'lucide-react-native/icons/pause';
import Play from 'lucide-react-native/icons/play';
import { StyleSheet, Text, View } from 'react-native';
import { toast } from '@/core/toast';
import { CaacIcon } from '@/features/exam/caac-icon';
import { CaacScreen } from '@/features/exam/kit/caac-screen';
import { s } from '@/features/exam/kit/caac-styles';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, radii, spacing } from '@/ui/theme';
import { activateVoicePack, useActiveVoicePackId } from './active-voice-pack';
import { useVoicePackPreview } from './use-voice-pack-preview';
import { VOICE_PACKS, type VoicePack } from './voice-packs';

export function VoicePacksPage() {
  const activeId = useActiveVoicePackId();
  const { previewingPackId, togglePreview } = useVoicePackPreview();
  return (
    <CaacScreen backgroundColor={firstLevelTheme.surface} title="语音包">
      <View aria-label="语音包" role="radiogroup">
        {VOICE_PACKS.map((pack, index) => (
          <View key={pack.id} style={[styles.row, index > 0 && styles.parted]}>
            <PreviewControl
              isHeard={pack.id === previewingPackId}
              onPress={() => togglePreview(pack.id)}
              pack={pack}
            />
            <ActivationControl isActive={pack.id === activeId} pack={pack} />
          </View>
        ))}
      </View>
    </CaacScreen>
  );
}

interface PreviewControlProps {
  pack: VoicePack;
  /**
   * True for one row at most, since a single id says what is previewed.
   */
  isHeard: boolean;
  onPress: () => void;
}

/**
 * The same press starts and stops the preview, so label, icon and text all follow `isHeard`. The
 * label names the action that a press would take, such as `停止试听啾啾，活力少女音` while that pack is heard.
 */
function PreviewControl({ pack: { name, tone }, isHeard, onPress }: PreviewControlProps) {
  return (
    <PressArea
      aria-label={`${isHeard ? '停止试听' : '试听'}${name}，${tone}`}
      onPress={onPress}
      pressedOpacity={s.pressed.opacity}
      style={styles.preview}
    >
      <View style={styles.badge}>
        <Icon color={firstLevelTheme.accent} filled icon={isHeard ? Pause : Play} size={18} />
      </View>
      <View style={s.flex}>
        <Text style={pageText.title}>{name}</Text>
        <Text style={[s.muted, isHeard && s.accent]}>
          {`${tone} · ${isHeard ? '试听中' : '点击试听'}`}
        </Text>
      </View>
    </PressArea>
  );
}

function ActivationControl({
  pack: { id, name },
  isActive,
}: {
  pack: VoicePack;
  isActive: boolean;
}) {
  // Nothing is set here before the call, so when storing throws, the former pack stays checked and
  // the message is all that changes. The `catch` works because the error is thrown during the
  // call; a rejected promise would pass it by.
  function activate() {
    try {
      activateVoicePack(id);
    } catch {
      toast.error('激活失败，请重试');
    }
  }

  return (
    <PressArea
      aria-checked={isActive}
      aria-label={`${name}，${isActive ? '已激活' : '点击激活'}`}
      onPress={activate}
      pressedOpacity={s.pressed.opacity}
      role="radio"
      style={[styles.activation, !isActive && styles.box]}
    >
      {isActive && <CaacIcon color={firstLevelTheme.accent} name="check" size={18} />}
      <Text style={[pageText.label, isActive && s.accent]}>{isActive ? '已激活' : '激活'}</Text>
    </PressArea>
  );
}

/**
 * Half of it is the corner radius, 22 for 44, which makes the badge a circle.
 */
const BADGE_SIZE = 44;

/**
 * `activation` has a transparent border even when `box` is absent, so a control keeps its border
 * width when its pack becomes active and only the colour changes.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  parted: { borderColor: firstLevelTheme.border, borderTopWidth: StyleSheet.hairlineWidth },
  preview: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.md,
    borderRadius: radii.sm,
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    backgroundColor: firstLevelTheme.accentSoft,
  },
  activation: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xxs,
    minWidth: 84,
    minHeight: layout.minTouchTarget - 4,
    paddingHorizontal: spacing.sm,
    borderColor: 'transparent',
    borderRadius: radii.sm,
    borderWidth: 1,
  },
  box: { borderColor: firstLevelTheme.borderStrong },
});
