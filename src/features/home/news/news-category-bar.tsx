/*
 * Shows the news categories as tabs. The selection is held by the parent: it comes in as
 * `selected`, and a press only reports the new key through `onSelect`.
 */
import { StyleSheet } from 'react-native';
import { Tabs } from '@/ui/tabs/tabs';
import { spacing } from '@/ui/theme';
import { NEWS_CATEGORIES, type NewsCategory } from './news-categories';

interface NewsCategoryBarProps {
  selected: NewsCategory;
  onSelect: (category: NewsCategory) => void;
}

export function NewsCategoryBar({ selected, onSelect }: NewsCategoryBarProps) {
  return <Tabs activeKey={selected} onChange={onSelect} styles={styles} tabs={NEWS_CATEGORIES} />;
}

/**
 * Handed to `Tabs` as a whole, so the keys have to be names it knows.
 */
const styles = StyleSheet.create({
  tab: { minHeight: 44 },
  line: { position: 'relative', width: 16, marginTop: spacing.xxs, borderRadius: 0 },
});
