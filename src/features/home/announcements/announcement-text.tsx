/*
 * Lays out an opened announcement as a heading, its text and a closing button. A blank title is
 * replaced by `公告`, and the button hands control back through `onClose`.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { Button } from '@/ui/button';
import { Heading } from '@/ui/heading';
import { darkText } from '@/ui/text-styles';
import { darkTheme } from '@/ui/theme';
import type { AnnouncementItem } from './use-announcements';

interface AnnouncementTextProps {
  item: AnnouncementItem;
  onClose: () => void;
}

/** The whole announcement, and below it the button that ends its reading. */
export function AnnouncementText({ item, onClose }: AnnouncementTextProps) {
  return (
    <>
      <Heading style={styles.title} title={item.tagName.trim() || '公告'} />
      <ScrollView style={styles.scroller}>
        <Text style={styles.content}>{item.content}</Text>
      </ScrollView>
      <Button
        color={darkTheme.text}
        onPress={onClose}
        title="我知道了"
        titleColor={darkTheme.background}
      />
    </>
  );
}

/**
 * The scroller doesn't grow, so a short text keeps the card small, and it may shrink, so a long
 * one scrolls and leaves room for the button.
 */
const styles = StyleSheet.create({
  title: { ...darkText.section, textAlign: 'center' },
  scroller: { flexGrow: 0, flexShrink: 1 },
  content: { ...darkText.body, color: darkTheme.textSecondary },
});
