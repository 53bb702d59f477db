/*
 * Shows one text in a titled card and lets it scroll once it needs more than 400 in height.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { SettingCard } from './setting-card';

interface PreviewInfoProps {
  title: string;
  value: string;
  onClose: () => void;
}

/** A text to read in full. */
export function PreviewInfo({ title, value, onClose }: PreviewInfoProps) {
  return (
    <SettingCard onClose={onClose} title={title}>
      <ScrollView style={styles.area}>
        <Text style={styles.text}>{value}</Text>
      </ScrollView>
    </SettingCard>
  );
}

/**
 * `flexGrow: 0` keeps the card small around a short text; a scroll view would by default grow into
 * the free room.
 */
const styles = StyleSheet.create({
  area: { flexGrow: 0, maxHeight: 400 },
  text: { ...pageText.body, lineHeight: 24, paddingHorizontal: 20, paddingBottom: 60 },
});
