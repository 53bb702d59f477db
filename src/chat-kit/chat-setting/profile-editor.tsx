import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { FreeTapArea } from '@/platform/free-taps';
import { GrowingField } from '@/platform/growing-field';
import { pageText } from '@/ui/text-styles';
import { palette, typography } from '@/ui/theme';
import { ConfirmButton } from '../core/confirm-button';
import { SettingCard } from './setting-card';

interface ProfileEditorProps {
  title: string;
  /** Only what the field begins with. */
  value?: string;
  onConfirm: (text: string) => void;
  onClose: () => void;
}

export function ProfileEditor({ title, value = '', onConfirm, onClose }: ProfileEditorProps) {
  const [text, setText] = useState(value);
  const [contentHeight, setContentHeight] = useState(0);
  const field = useRef<TextInput>(null);
  const height = Math.max(LEAST_HEIGHT, Math.min(contentHeight, MOST_HEIGHT));
  return (
    <SettingCard onClose={onClose} title={title}>
      {/* What was typed must not go with a tap beside the field. */}
      <FreeTapArea isSnug onTap={() => field.current?.focus()}>
        <View style={styles.body}>
          <GrowingField
            aria-label={title}
            autoFocus
            field={field}
            onChangeText={setText}
            onContentHeight={setContentHeight}
            style={[styles.field, { height }]}
            value={text}
          />
          <ConfirmButton onPress={() => onConfirm(text)} />
        </View>
      </FreeTapArea>
    </SettingCard>
  );
}

const LEAST_HEIGHT = 40;
/** Beyond that the text scrolls: the button stays above the keyboard. */
const MOST_HEIGHT = 160;

const styles = StyleSheet.create({
  body: { gap: 16, paddingTop: 4, paddingBottom: 20, paddingHorizontal: 20 },
  field: {
    ...pageText.body,
    // Smaller text makes a phone's browser zoom in on the field.
    fontSize: typography.title,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: palette.gray100,
    // It has the focus from the start.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
