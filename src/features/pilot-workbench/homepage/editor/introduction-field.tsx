import Pencil from 'lucide-react-native/icons/pencil';
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { colors, radii, spacing } from '../homepage-theme';

interface IntroductionFieldProps {
  text: string;
  onChange: (text: string) => void;
}

/**
 * Text that becomes a field when it is pressed. Both take the same room: if the page moved as the
 * field loses the focus, the press that took it, such as one on the save button, would miss.
 */
export function IntroductionField({ text, onChange }: IntroductionFieldProps) {
  const [editing, setEditing] = useState(false);
  const shown = text.replace(/\n$/, BEGUN_LINE) || PLACEHOLDER;

  if (editing) {
    return (
      <View style={[styles.box, styles.editedBox]}>
        <Text aria-hidden style={[styles.text, styles.hidden]}>
          {shown}
        </Text>
        <TextInput
          aria-label="个人简介"
          autoFocus
          multiline
          onBlur={() => setEditing(false)}
          onChangeText={onChange}
          placeholder={PLACEHOLDER}
          placeholderTextColor={colors.textSec}
          style={[styles.text, styles.input]}
          value={text}
        />
      </View>
    );
  }
  return (
    <PressArea
      aria-label={`编辑个人简介：${shown}`}
      onPress={() => setEditing(true)}
      style={styles.box}
    >
      <Text style={[styles.text, !text && styles.placeholder]}>{shown}</Text>
      <View style={styles.pencil}>
        <Icon color={text ? colors.accent : colors.textSec} icon={Pencil} size={PENCIL} />
      </View>
    </PressArea>
  );
}

const PLACEHOLDER = '介绍一下自己';
/** Browsers give a text's last line no height while it is empty, but a field's. */
const BEGUN_LINE = '\n\u200B';
const PENCIL = 16;
const GAP = 6;

const styles = StyleSheet.create({
  box: {
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: GAP,
    padding: spacing.md,
    borderRadius: radii.md,
  },
  editedBox: { paddingRight: spacing.md + GAP + PENCIL, backgroundColor: colors.card },
  text: { ...pageText.title, flexShrink: 1, color: colors.text, textAlign: 'center' },
  placeholder: { color: colors.textSec },
  // A long text would squeeze it in the browser.
  pencil: { width: PENCIL, flexShrink: 0 },
  hidden: { opacity: 0 },
  input: {
    ...StyleSheet.absoluteFill,
    paddingVertical: spacing.md,
    paddingLeft: spacing.md,
    paddingRight: spacing.md + GAP + PENCIL,
    outlineStyle: 'solid',
    outlineWidth: 0,
    textAlignVertical: 'top',
  },
});
